/*
 * Configures the shared new-folder form for a register entry, with a title and a description that
 * both have to be filled in.
 */
import { Component } from '@angular/core';
import { Validators } from '@angular/forms';
import { draftOf } from '../../../providers/draft';
import { required } from '../../../providers/validators';
import { newTitle, REGISTER } from '../cabinet';
import { NewFolder, type NewFolderConfig } from '../new-folder';

/** Makes an entry of the law register. */
@Component({
  selector: 'page-addplr',
  imports: [NewFolder],
  template: `<new-folder [config]="config" />`,
  host: { class: 'ion-page' },
})
export class PlrAdd {
  /**
   * The keys under `messages` must equal the validators' error keys, which Angular writes in lower
   * case: "Tax" has 3 characters and yields `minlength`. Angular's `minLength` passes an empty
   * text, so that case is left to `required`.
   */
  protected readonly config: NewFolderConfig = {
    cabinet: REGISTER,
    heading: 'Create a new Entry',
    fields: {
      title: {
        label: 'Title',
        draft: newTitle(REGISTER, required, Validators.minLength(4), Validators.maxLength(30)),
        messages: {
          required: 'Please enter a title',
          minlength: 'Minimum 4 characters',
          maxlength: 'Maximum 30 characters',
        },
      },
      description: {
        label: 'Description',
        draft: draftOf('description of new plrs', required, Validators.minLength(10)),
        lines: 3,
        messages: {
          required: 'Please enter a Description',
          minlength: 'Minimum 10 characters',
        },
      },
    },
    done: 'PLR Added Successfully',
    taken: 'Folder Already Exist',
  };
}
