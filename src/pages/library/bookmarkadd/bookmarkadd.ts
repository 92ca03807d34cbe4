/*
 * Gives the shared folder form its wording, its one field and the bookmark cabinet in which the
 * folder is made.
 */
import { Component } from '@angular/core';
import { BOOKMARKS, newTitle } from '../cabinet';
import { NewFolder, type NewFolderConfig } from '../new-folder';

/** Makes a bookmark folder. */
@Component({
  selector: 'page-bookmarkadd',
  imports: [NewFolder],
  template: `<new-folder [config]="config" />`,
  host: { class: 'ion-page' },
})
export class BookmarkAdd {
  /**
   * The draft is named after the cabinet's key, here 'title of new bookmarks', and gets no extra
   * validators.
   */
  protected readonly config: NewFolderConfig = {
    cabinet: BOOKMARKS,
    heading: 'Add new Category',
    fields: {
      title: {
        label: 'Enter Category Name',
        placeholder: 'Enter your title',
        draft: newTitle(BOOKMARKS),
      },
    },
    done: 'Folder created successfully',
    taken: 'Folder Name Already Exist',
  };
}
