/*
 * Sets up the shared folder list for bookmarks. The configuration supplies the wording and the
 * cabinet, while the folders come from an answer that is loaded whenever the page is about to
 * enter. Opening a folder and the row for all bookmarks lead to the same detail page, with and
 * without a folder.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { BOOKMARKS, foldersOf, type Folder } from '../cabinet';
import { FolderList, type FolderListConfig } from '../folder-list';
import { SwipeRow } from '../swipe-row';

/** The reader's bookmark folders. */
@Component({
  selector: 'page-bookmark',
  imports: [FolderList, SwipeRow],
  template: `
    <folder-list [config]="config" [folders]="folders">
      <swipe-row (opened)="getcitation()"><strong>View All Bookmarks</strong></swipe-row>
    </folder-list>
  `,
})
export class Bookmark {
  private readonly stack = ownStack();

  /**
   * foldersOf calls inject, so it has to run in an injection context such as this field
   * initializer.
   */
  protected readonly folders = foldersOf(BOOKMARKS);
  protected readonly config: FolderListConfig = {
    cabinet: BOOKMARKS,
    form: 'BookmarkAdd',
    title: 'Bookmarks',
    tip: 'Tip: Slide right to left to delete Bookmark Entries',
    none: 'No Bookmarks Yet',
    animation: 'assets/bookmark.json',
    open: (folder) => this.getcitation(folder),
    question: ({ name }) => [
      'Bookmark',
      `Are you sure,you want to continue with the deletion of (${name}) and all its contents?`,
    ],
    deleted: 'Bookmark category deleted successfully',
  };

  /**
   * Ionic keeps a page alive beneath those pushed over it, so loading here, not in the
   * constructor, picks up changes on the way back.
   */
  protected ionViewWillEnter(): void {
    void this.folders.load();
  }

  /** Without a folder, the cases of all folders show. */
  protected getcitation(folder?: Folder): void {
    // Without a folder both parameters are undefined, and the detail page takes a falsy param1 to
    // mean all folders.
    void this.stack.push('BookmarkDetail', { param1: folder?.id, cate: folder?.name });
  }
}
