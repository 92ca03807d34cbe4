import { Component, input } from '@angular/core';
import { IonContent } from '../ui/toolkit';
import { PageHeader } from '../ui/page-header';

/** Stands in for a page that is still to be built, so that its name already leads somewhere. */
@Component({
  selector: 'page-placeholder',
  imports: [IonContent, PageHeader],
  template: `
    <page-header [title]="pageName()" home />
    <ion-content class="ion-padding"
      ><p class="quiet">{{ pageName() }}</p></ion-content
    >
  `,
})
export class Placeholder {
  readonly pageName = input('');
}
