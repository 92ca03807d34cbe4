import { computed, inject, signal } from '@angular/core';
import { Entitlement, type JournalChecklistRow } from '../../providers/entitlement';

const WITHOUT_COURTS: readonly string[] = ['wub', 'kfel', 'pennex'];

/** The journals to search in, of those that the user's subscriptions hold. */
export class JournalChoice {
  private readonly entitlement = inject(Entitlement);

  readonly rows = signal(this.entitlement.checklist);
  /** What searches send; empty while none is ticked. */
  readonly codes = signal(this.entitlement.journals);
  /**
   * What the search forms' lists are looked up within: in lower case after a tick, and still the last
   * journal when that was unticked.
   */
  readonly lookUpCodes = signal(this.entitlement.journals);

  /** Some journals, searched alone, have no courts to choose from. */
  readonly hasCourts = computed(() => {
    const codes = this.lookUpCodes();
    return codes.length !== 1 || !WITHOUT_COURTS.includes(codes[0]);
  });

  /** Some searches can do without journals. */
  constructor(
    private readonly mayBeEmpty = false,
    /** In place of the journals of the user's subscriptions. */
    rows?: readonly JournalChecklistRow[],
  ) {
    if (!rows) return;
    this.rows.set([...rows]);
    this.selectAll();
  }

  tick(id: string, checked: boolean): void {
    this.rows.update((rows) => rows.map((row) => (row.id === id ? { ...row, checked } : row)));
    const ids = this.tickedIds();
    this.codes.set(ids);
    if (ids.length) {
      this.lookUpCodes.set(ids.map((id) => id.toLowerCase()));
    } else if (!this.mayBeEmpty) window.alert('Select at least one journal');
  }

  selectAll(): void {
    this.tickEnabled(true);
    const ids = this.tickedIds();
    // Some subscriptions hold only journals that have no box.
    const codes = ids.length ? ids : this.entitlement.journals;
    this.codes.set(codes);
    this.lookUpCodes.set(codes);
  }

  deselectAll(): void {
    this.tickEnabled(false);
    this.codes.set([]);
    this.lookUpCodes.set([]);
  }

  private tickEnabled(checked: boolean): void {
    this.rows.update((rows) => rows.map((row) => (row.disabled ? row : { ...row, checked })));
  }

  private tickedIds(): readonly string[] {
    return this.rows()
      .filter(({ checked }) => checked)
      .map(({ id }) => id);
  }
}
