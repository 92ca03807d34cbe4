import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { bookmarkOutline, document as documentIcon, hammer, time } from 'ionicons/icons';
import { Overlays } from '../../providers/overlays';
import { PlainIcon } from '../../ui/plain-icon';
import { ShortText } from '../../ui/server-text/short-text';
import type { Show } from './list-config';
import type { CaseRow as Row } from './search-reply';

/** A case in a list: its text opens it, its icons have actions of their own. */
@Component({
  selector: 'case-row',
  imports: [PlainIcon, ShortText],
  templateUrl: './case-row.html',
  styleUrl: './case-row.css',
  // Else each further block would have all rows before it checked.
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CaseRow {
  protected readonly icons = { bookmarkOutline, documentIcon, hammer, time };
  readonly row = input.required<Row>();
  readonly pattern = input<RegExp>();
  readonly show = input<readonly Show[]>([]);
  readonly open = output();

  protected readonly act = computed(() => this.row().acts.at(0));
  protected readonly hasHistory = computed(() => this.hasMark(this.row().judhistory));
  protected readonly hasEqual = computed(() => this.hasMark(this.row().eqcit));
  /** How many icons stand over the end of the citation's line. */
  protected readonly marks = computed(() => 1 + +this.hasHistory() + +this.hasEqual());

  private readonly overlays = inject(Overlays);

  protected openHistory(event: Event): void {
    void this.overlays.popover('popoverjudicial', { param1: this.row().id }, event);
  }

  protected openEqual(event: Event): void {
    void this.overlays.popover('popoverequal', { param1: this.row().id }, event);
  }

  protected openBookmark(): void {
    const { id, citation_orig } = this.row();
    void this.overlays.modal('PopoverContentPage', { param1: id, param2: citation_orig });
  }

  private hasMark(flag: boolean): boolean {
    const show = this.show();
    return show.includes('allMarks') || (show.includes('marks') && flag);
  }
}
