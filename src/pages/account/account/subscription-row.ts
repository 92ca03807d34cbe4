/*
 * Shows one subscription as a name, a length and a term, coloured by whether it has expired. The
 * text depends on the type of the record, the colour on its expired flag alone. Both follow the
 * record signal, so a new record redraws the row.
 */
import { Component, computed, input } from '@angular/core';
import { asDay } from '../../../providers/day';
import type { SubscriptionRecord } from '../../../providers/entitlement';
import { planName } from '../plans';

/**
 * Compared exactly, capitals included; a record of another type gets no text.
 */
const KNOWN = ['JOURNAL', 'COURT', 'JOURNALCOMBINED'];

/** A subscription and its term, green while it runs and red once it has ended. */
@Component({
  selector: 'subscription-row',
  template: `
    @if (isKnown()) {
      <strong>{{ title() }}</strong>
      <small>Validity : {{ dayOf(record().start) }}-{{ dayOf(record().end) }}</small>
    }
  `,
  styles: `
    :host {
      display: block;
      padding: 12px var(--gap);
      border-bottom: 1px solid var(--line);
      overflow-wrap: anywhere;
    }
    :host(.running) {
      background: light-dark(#dff0d8, #1d2f20);
      color: light-dark(#3c763d, #b5dcb0);
    }
    :host(.expired) {
      background: light-dark(#f2dede, #38211f);
      color: light-dark(#a94442, #f0b5af);
    }
    small {
      display: block;
      font-size: 0.875rem;
    }
  `,
  host: {
    '[class.running]': '!record().expired',
    '[class.expired]': 'record().expired',
  },
})
export class SubscriptionRow {
  readonly record = input.required<SubscriptionRecord>();

  protected readonly isKnown = computed(() => KNOWN.includes(this.record().type));
  protected readonly title = computed(() => {
    const record = this.record();
    // Length and unit are set side by side without a space: "1" and "YEAR" end the title with
    // "(1YEAR)".
    return `${planName(record, '+')} (${record.duration}${record.unit})`;
  });

  /** The calendar date before the time of day, such as "Mar 5, 2021". */
  protected dayOf(date: string): string {
    // "2021-03-05 10:30:00" is cut at the first space, and "2021-03-05" is what gets formatted.
    return asDay('MMM d, y')(date.split(' ')[0]);
  }
}
