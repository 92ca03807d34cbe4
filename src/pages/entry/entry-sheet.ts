import { Component, input } from '@angular/core';

/** The calm column that the screens of entry stand in, under the name of the house. */
@Component({
  selector: 'entry-sheet',
  template: `
    <img src="assets/img/logo.png" alt="Mervanto" />
    @if (heading()) {
      <h2>{{ heading() }}</h2>
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: block;
      max-width: 440px;
      margin: 0 auto;
      padding: 32px 24px;
    }
    img {
      display: block;
      width: 190px;
      margin: 0 auto 28px;
    }
    h2 {
      margin: -8px 0 28px;
      font-size: 1.125rem;
      font-weight: 600;
      text-align: center;
    }
  `,
})
export class EntrySheet {
  readonly heading = input('');
}
