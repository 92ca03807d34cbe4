import { Component, computed, input } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { each } from '../../../providers/main-server';
import { BOOKMARKS } from '../cabinet';
import { FolderChooser, type FolderChooserConfig } from '../folder-chooser';

/** Files one or many cases in bookmark folders; their ids and citations come joined by their keys. */
@Component({
  selector: 'page-popover',
  imports: [FolderChooser],
  template: `<folder-chooser [config]="config()" />`,
  host: { class: 'ion-page' },
})
export class PopoverContentPage {
  readonly param1 = input('');
  readonly param2 = input('');

  protected readonly config = computed<FolderChooserConfig>(() => {
    const caseIds = String(this.param1()).split('&caseid=');
    const citations = this.param2().split('&citation=');
    return {
      cabinet: BOOKMARKS,
      title: 'Bookmark',
      add: 'Add new Category',
      choose: 'Select a Folder to Add Bookmark',
      caseIds,
      // Without a limit of its own, the server may send a few only.
      part: [
        ['limit', assumed.allRows.folders],
        ['offset', 0],
      ],
      file: (id) => ({
        query: [...each('caseid', caseIds), ['id', id], ...each('citation', citations)],
      }),
    };
  });
}
