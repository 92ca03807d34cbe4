/*
 * Supplies the shared folder list with the texts and actions for the law register. The list does
 * the deleting and reloading; this page starts the load and opens the entry chosen.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { foldersOf, REGISTER } from '../cabinet';
import { FolderList, type FolderListConfig } from '../folder-list';

/** The entries of the reader's own law register. */
@Component({
  selector: 'page-plr',
  imports: [FolderList],
  template: `<folder-list [config]="config" [folders]="folders" />`,
})
export class Plr {
  private readonly stack = ownStack();

  protected readonly folders = foldersOf(REGISTER, [['offset', 0]]);
  protected readonly config: FolderListConfig = {
    cabinet: REGISTER,
    form: 'PlrAdd',
    title: 'Personal Law Register',
    heading: 'Register Entries',
    tip: 'Note: Slide right to left to delete Plr Entries',
    none: 'No PLR yet',
    animation: 'assets/plr.json',
    searchable: true,
    // The id goes under `param1`, the input that the details page reads; the name serves there
    // when the entry has no title.
    open: ({ id, name }) => void this.stack.push('PlrDetails', { param1: id, name }),
    question: ({ name }) => [
      name,
      'Are you sure you want to permanently delete this Entry? Warning: All the cases and notes in this entry will be deleted',
    ],
    deleted: 'PLR category deleted successfully',
  };

  /**
   * Ionic calls this on each entry, also on the way back from a details page, when the constructor
   * does not run again.
   */
  protected ionViewWillEnter(): void {
    void this.folders.load();
  }
}
