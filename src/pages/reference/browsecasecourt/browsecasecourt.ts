import { Component, computed, input } from '@angular/core';
import type { Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { BrowseStep } from '../browse-step';

/** The second step to a judgement: one of the courts in a year of a journal. */
@Component({
  selector: 'page-browsecasecourt',
  imports: [BrowseStep],
  template: `
    <browse-step title="Select Court" from="yearCourts" [query]="query()" (chosen)="next($event)" />
  `,
})
export class BrowsecasecourtPage {
  /** The journal's code. */
  readonly courttype = input('');
  readonly yearr = input('');

  private readonly stack = ownStack();

  protected readonly query = computed<readonly Pair[]>(() => [
    ['journals', this.courttype()],
    ['years', this.yearr()],
  ]);

  protected next(court: string): void {
    const params = { crt: court, type: this.courttype(), cyear: this.yearr() };
    void this.stack.push('BrowsecitationPage', params);
  }
}
