/*
 * Lets the buyer tick courts and has the server price them as one package. The court list is
 * loaded once and narrowed by the search term, while the ticks are kept apart from it, so a search
 * can hide a ticked court without dropping it. Going on posts the ticked courts, reshapes the
 * reply into a plan with a single option and opens the same details page that the product list
 * uses.
 */
import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf, listOf, needed, recordOf } from '../../../providers/reading';
import { holding } from '../../../providers/text';
import { AnswerState } from '../../../ui/answer-state';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent, IonToolbar } from '../../../ui/toolkit';
import type { SubscriptionPlan } from '../plans';
import { packageOf, subscriptionCourt, type SubscriptionCourt } from './court-package';

/**
 * The server's flat answer for one package. `id` and `price_inr` are marked as needed because the
 * details page passes them on to the checkout.
 */
const packageOffer = recordOf({
  journal: asText,
  type: asText,
  description: asText,
  id: needed(asText),
  duration: asText,
  unit: asText,
  price_inr: needed(asText),
});

/** Puts a package together from the courts ticked, which the server prices as one plan. */
@Component({
  selector: 'page-subscriptioncourtlist',
  imports: [
    AnswerState,
    IonButton,
    IonCheckbox,
    IonContent,
    IonItem,
    IonToolbar,
    PageActions,
    PageHeader,
    SearchBox,
  ],
  template: `
    <page-header title="Add Products">
      <ion-toolbar><search-box (settled)="searchTerm.set($event)" /></ion-toolbar>
    </page-header>
    <ion-content>
      @for (court of shown(); track $index) {
        <ion-item>
          <ion-checkbox
            [checked]="isTicked(court)"
            (ionChange)="getChanged(court, $event.detail.checked)"
          >
            {{ court.courts }}
          </ion-checkbox>
        </ion-item>
      }
      <answer-state [of]="courts" />
    </ion-content>
    <page-actions>
      <ion-button fill="outline" (click)="stack.pop()">Cancel</ion-button>
      <ion-button (click)="selectAndDismiss()">Procced</ion-button>
    </page-actions>
  `,
})
export class SubscriptioncourtlistPage {
  protected readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly life = inject(DestroyRef);

  protected readonly courts = new Answer(() =>
    this.server.get('api/subscription/court_list', {
      success: 'SUCCESS',
      read: fieldOf('courts', listOf(subscriptionCourt)),
    }),
  );
  protected readonly searchTerm = signal('');
  /**
   * Compares the term with `key`, or with the visible name where `key` is empty. Until a reply is
   * there, the list is empty.
   */
  protected readonly shown = computed(() =>
    holding(this.courts.reply() ?? [], this.searchTerm(), ({ key, courts }) => key || courts),
  );
  /** In the order of ticking; what the list shows does not change them. */
  private readonly ticked = signal<readonly SubscriptionCourt[]>([]);

  constructor() {
    void this.courts.load();
  }

  /**
   * Goes by `courtId` and not by object, so a court read from another reply still counts as the
   * same.
   */
  protected isTicked({ courtId }: SubscriptionCourt): boolean {
    return this.ticked().some((court) => court.courtId === courtId);
  }

  protected getChanged(court: SubscriptionCourt, isTicked: boolean): void {
    // A change that only repeats the known state is dropped, which keeps a court from entering the
    // package twice.
    if (isTicked === this.isTicked(court)) return;
    // Makes a new array, as a signal tells its readers nothing when the same one is set again.
    // Ticking A and B, then A off and on again, gives the order B, A.
    this.ticked.update((ticked) =>
      isTicked ? [...ticked, court] : ticked.filter(({ courtId }) => courtId !== court.courtId),
    );
  }

  protected async selectAndDismiss(): Promise<void> {
    if (!this.ticked().length) {
      return this.notices.presentAlert('No High Court Selected', 'Select atleast one High Court');
    }
    const offer = await this.server.post('api/subscription/getCourtwisePackageDetails', {
      success: 'SUCCESS',
      read: packageOffer,
      query: packageOf(this.ticked()),
      wait: true,
      notices: {},
      isOvertaken: () => this.life.destroyed,
    });
    if (!offer.ok) return;
    // What remains in `option` is id, duration, unit and price_inr, which is just the shape of a
    // plan option.
    const { journal, type, description, ...option } = offer.reply;
    const plan: SubscriptionPlan = { journal, type, sub: '', description, available: [option] };
    void this.stack.push('ProductDetails', { param1: plan });
  }
}
