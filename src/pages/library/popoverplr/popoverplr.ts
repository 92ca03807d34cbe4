/*
 * Turns a case id and its citation into the configuration with which the folder chooser files that
 * case in a register entry. The configuration is computed, so it follows the inputs.
 */
import { Component, computed, input } from '@angular/core';
import { REGISTER } from '../cabinet';
import { FolderChooser, type FolderChooserConfig } from '../folder-chooser';

/** Files the case being read in entries of the law register. */
@Component({
  selector: 'page-popoverplr',
  imports: [FolderChooser],
  template: `<folder-chooser [config]="config()" />`,
  host: { class: 'ion-page' },
})
export class Popoverplr {
  readonly param1 = input('');
  readonly param2 = input('');

  protected readonly config = computed<FolderChooserConfig>(() => {
    // An id that navigation passes as a number becomes text here, as the list of case ids expects.
    const caseid = String(this.param1());
    return {
      cabinet: REGISTER,
      title: 'PLR',
      add: 'Add new PLR',
      choose: 'Select a Folder to Add PLR',
      caseIds: [caseid],
      file: (id) => ({ form: { caseid, id, citation: this.param2() } }),
      loss: 'Take this case out of the entry? Your law points on it will be deleted.',
    };
  });
}
