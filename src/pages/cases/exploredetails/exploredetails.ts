import { Component, computed, input, linkedSignal, type OnInit } from '@angular/core';
import { IonButton, IonButtons, IonToolbar } from '../../../ui/toolkit';
import { CaseScreen } from '../judgement/case-screen';
import { OpenCase } from '../judgement/open-case';
import type { CaseListEntry } from '../search-types';

/** A case opened from a list, in which the reader can go on to its neighbours. */
@Component({
  selector: 'page-exploredetails',
  imports: [CaseScreen, IonButton, IonButtons, IonToolbar],
  template: `
    <case-screen [case]="case" [highlight]="highlight()">
      @if (entries().length > 1) {
        <ion-toolbar class="steps">
          <ion-buttons slot="start">
            <ion-button [disabled]="index() <= 0" (click)="openModal(-1)">Prev</ion-button>
          </ion-buttons>
          <ion-buttons slot="end">
            <ion-button [disabled]="index() >= entries().length - 1" (click)="openModal(1)">
              Next
            </ion-button>
          </ion-buttons>
        </ion-toolbar>
      }
    </case-screen>
  `,
  styles: `
    .steps {
      --background: var(--surface);
      --ion-toolbar-color: var(--accent);
      --min-height: 44px;
    }
  `,
})
export class ExploreDetails implements OnInit {
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input<readonly CaseListEntry[] | ''>('');
  readonly param4 = input<number | ''>('');
  readonly highlight = input('');

  protected readonly case = new OpenCase();
  protected readonly entries = computed(() => this.param3() || []);
  protected readonly index = linkedSignal(() => this.param4() || 0);

  ngOnInit(): void {
    void this.case.open('id', this.param1(), this.param2());
  }

  /** Opens the neighbouring case of the list in the same page. */
  protected openModal(step: 1 | -1): void {
    this.index.update((index) => index + step);
    const { id, name } = this.entries()[this.index()];
    void this.case.open('id', String(id), name);
  }
}
