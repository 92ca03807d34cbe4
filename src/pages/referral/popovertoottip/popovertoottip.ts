/*
 * Renders the `datamsg` input as one padded paragraph, empty when none is given.
 */
import { Component, input } from '@angular/core';

/** Explains a figure beside it. */
@Component({
  selector: 'page-popovertoottip',
  template: `<p class="ion-padding ion-no-margin">{{ datamsg() }}</p>`,
})
export class PopovertoottipPage {
  readonly datamsg = input('');
}
