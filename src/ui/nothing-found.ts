/*
 * Shows a fixed picture above one centred line of text; the empty `alt` keeps screen readers from
 * announcing the picture.
 */
import { Component, input } from '@angular/core';

/** Stands where rows would, when there are none. */
@Component({
  selector: 'nothing-found',
  template: `
    <img src="assets/img/nodatafound.png" alt="" height="100" />
    <p>{{ text() }}</p>
  `,
  styles: `
    img {
      display: block;
      margin: 64px auto var(--gap);
    }
    p {
      margin: 0 var(--gap);
      text-align: center;
    }
  `,
})
export class NothingFound {
  /**
   * This sentence appears when the page binds no text of its own.
   */
  readonly text = input('Nothing found.');
}
