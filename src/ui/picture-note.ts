import { Component, input } from '@angular/core';

/** Stands where content would: a picture, in words what is the matter, and what can be done about it. */
@Component({
  selector: 'picture-note',
  template: `
    <img alt="" height="100" [src]="'assets/img/' + picture() + '.png'" />
    <p>{{ text() }}</p>
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      align-items: center;
      gap: var(--gap);
      padding: 48px var(--gap);
      font-family: var(--ion-font-family);
      text-align: center;
    }
    p {
      margin: 0;
      font-size: 1.0625rem;
    }
  `,
})
export class PictureNote {
  readonly picture = input<'nodatafound' | 'internet' | 'timeout'>('nodatafound');
  readonly text = input.required<string>();
}
