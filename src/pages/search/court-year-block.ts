/*
 * Lays out the lists for courts and years on the form held by a `CourtYears`, and reports each
 * change of a year back to it. Its two signals decide which year lists show, so the divider
 * appears just while both ways are open.
 */
import { Component, input } from '@angular/core';
import type { CourtYears } from './court-years';
import { PickList } from './pick-list';

/** The courts, then either a range of years or several single ones. */
@Component({
  selector: 'court-year-block',
  imports: [PickList],
  template: `
    @let block = choice();
    <pick-list name="courts" [form]="block.form" />
    @if (block.offersRange()) {
      <pick-list name="from" [form]="block.form" (changed)="block.changeFrom()" />
      <pick-list name="to" [form]="block.form" (changed)="block.changeTo()" />
    }
    @if (block.offersRange() && block.offersSeveral()) {
      <p class="quiet">---------- OR ----------</p>
    }
    @if (block.offersSeveral()) {
      <pick-list
        name="several"
        [form]="block.form"
        (typed)="block.useSeveral()"
        (changed)="block.useSeveral()"
      />
    }
  `,
  styles: `
    p {
      margin: 4px;
      text-align: center;
    }
  `,
})
export class CourtYearBlock {
  /**
   * Required, because the template reads the form and both signals from it at once.
   */
  readonly choice = input.required<CourtYears>();
}
