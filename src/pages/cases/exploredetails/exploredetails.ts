/*
 * Shows one case and lets the reader step through the list it came from without leaving the page.
 * A single OpenCase serves the whole visit: each step moves the index, loads the neighbour into
 * that object and tells the navigation stack which id is now shown. The buttons appear only when
 * the list has at least two entries.
 */
import { Component, computed, input, linkedSignal, type OnInit } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { IonButton } from '../../../ui/toolkit';
import { CaseScreen } from '../judgement/case-screen';
import { OpenCase } from '../judgement/open-case';
import type { CaseListEntry } from '../search-types';

/** A case opened from a list, in which the reader can go on to its neighbours. */
@Component({
  selector: 'page-exploredetails',
  imports: [CaseScreen, IonButton],
  template: `
    <case-screen [case]="case" [highlight]="highlight()" [isPhrase]="isPhrase()">
      @let last = entries().length - 1;
      @if (last > 0) {
        <div steps>
          <ion-button fill="clear" [disabled]="index() <= 0" (click)="openModal(-1)">
            Prev
          </ion-button>
          <span aria-live="polite">{{ index() + 1 }} of {{ last + 1 }}</span>
          <ion-button fill="clear" [disabled]="index() >= last" (click)="openModal(1)">
            Next
          </ion-button>
        </div>
      }
    </case-screen>
  `,
  styles: `
    [steps] {
      display: flex;
      flex: 1 0 12rem;
      align-items: center;
      justify-content: space-between;
    }
    span {
      color: var(--text-soft);
      font-size: 0.875rem;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class ExploreDetails implements OnInit {
  /**
   * The first case is opened from param1 and param2, not from the entries. The position in param4
   * therefore has to be that of the same case for the count to be right.
   */
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input<readonly CaseListEntry[] | ''>('');
  readonly param4 = input<number | ''>('');
  readonly highlight = input('');
  readonly isPhrase = input(false);

  private readonly stack = ownStack();
  protected readonly case = new OpenCase();
  protected readonly entries = computed(() => this.param3() || []);
  /**
   * Steps write to this signal, and a new param4 sets it back. An empty param4 counts as position
   * 0.
   */
  protected readonly index = linkedSignal(() => this.param4() || 0);

  ngOnInit(): void {
    void this.case.open('id', this.param1(), this.param2());
  }

  /** Opens the neighbouring case of the list in the same page. */
  protected openModal(step: 1 | -1): void {
    // With three entries, a step from 2 gives 3 and a step back from 0 gives -1. Neither is a key
    // of the array, so both end here.
    const index = this.index() + step;
    // A second tap may come before the button shows that the list has ended.
    if (!(index in this.entries())) return;
    this.index.set(index);
    const { id, name } = this.entries()[index];
    void this.case.open('id', id, name);
    void this.stack.showsNow({ param1: id });
  }
}
