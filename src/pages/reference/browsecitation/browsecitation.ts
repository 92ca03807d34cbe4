/*
 * Lists the citations that match a court, a journal and a year, and opens the judgement of the one
 * tapped. The three inputs together form the query.
 */
import { Component, computed, input } from '@angular/core';
import type { Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { BrowseStep } from '../browse-step';

/** The last step to a judgement: its citation. */
@Component({
  selector: 'page-browsecitation',
  imports: [BrowseStep],
  template: `
    <browse-step
      title="Select Citation"
      from="yearCitations"
      [query]="query()"
      (chosen)="citation($event)"
    />
  `,
})
export class BrowsecitationPage {
  readonly crt = input('');
  /** The journal's code. */
  readonly type = input('');
  readonly cyear = input('');

  private readonly stack = ownStack();

  protected readonly query = computed<readonly Pair[]>(() => [
    ['courts', this.crt()],
    ['journals', this.type()],
    ['years', this.cyear()],
  ]);

  /**
   * The citation alone identifies the judgement to the next page; court, journal and year are not
   * passed on.
   */
  protected citation(citation: string): void {
    void this.stack.push('RemarkCitationDetails', { param2: citation });
  }
}
