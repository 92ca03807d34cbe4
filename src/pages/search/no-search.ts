import { Component, input } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import type { PageName } from '../../providers/page-names';
import { PictureNote } from '../../ui/picture-note';
import { IonButton } from '../../ui/toolkit';

/** Stands in a list of results that was opened without a search, and leads to its form. */
@Component({
  selector: 'no-search',
  imports: [IonButton, PictureNote],
  template: `
    <picture-note text="Nothing has been searched for yet.">
      <ion-button (click)="stack.push(form())">Search</ion-button>
    </picture-note>
  `,
})
export class NoSearch {
  readonly form = input.required<PageName>();
  protected readonly stack = ownStack();
}
