/*
 * Configures the shared index list for names of advocates and adds a checkbox that decides what
 * submitting does. A chosen row and, with the box checked, the submitted text meet in one method,
 * which pushes the page of cases.
 */
import { Component, inject, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { Vibration } from '../../../device/vibration';
import { ownStack } from '../../../providers/navigation';
import { blockFrom } from '../../../providers/paged-list';
import { asTexts, fieldOf } from '../../../providers/reading';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

/** All advocates. What was typed can also be taken for a name and lead straight to its cases. */
@Component({
  selector: 'page-advocate',
  imports: [IndexList, IonCheckbox],
  template: `
    <index-list [config]="index">
      <ion-checkbox
        class="ion-padding"
        labelPlacement="end"
        [checked]="opencase()"
        (ionChange)="opencase.set($event.detail.checked)"
        >Open results as Case List</ion-checkbox
      >
    </index-list>
  `,
})
export class Advocate {
  private readonly stack = ownStack();
  private readonly vibration = inject(Vibration);

  /**
   * Starts unchecked, so submitting searches the list until the user asks for cases.
   */
  protected readonly opencase = signal(false);
  protected readonly index: IndexConfig<string> = {
    title: 'Advocate',
    path: 'api/advocate',
    read: blockFrom(fieldOf('advocates', asTexts)),
    lines: (name) => [name],
    open: (name) => this.openCases(name),
    recall: 'preadvocate',
    placeholder: 'Search Advocate',
    // The list hands over its own search as a callback. With the box checked it is not called: the
    // text goes on as a name, exactly as typed and without being looked up in the list first.
    submit: (text, search) => {
      this.vibration.vibrate(50);
      if (this.opencase()) this.openCases(text);
      else search();
    },
  };

  private openCases(name: string): void {
    void this.stack.push('Advocatecases', { param1: name });
  }
}
