/*
 * Lets the user tick values of one facet and closes with those ticked here. The page name selects
 * a picker entry, which decides the request, the facet read from the reply and the wording.
 * Opening marks the values in force and then loads; the search text narrows only the rows on view.
 * Two sets follow each toggle: one for what the boxes show, the other for what the answer will
 * hold.
 */
import { Component, computed, inject, input, signal, type OnInit } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { Answer } from '../../../providers/answer';
import { Entitlement } from '../../../providers/entitlement';
import { each, MainServer, type Failure, type Outcome } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { holding } from '../../../providers/text';
import { AnimatedLoader } from '../../../ui/animated-loader';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { FacetRow } from '../facet-row';
import { facetQuery } from '../search-query';
import { facetsOfReply, type FacetValue } from '../search-reply';
import type { SearchQuery } from '../search-types';
import { pickerOf, type PickerPage } from './pickers';

/**
 * All values of one facet, for the list's search. It answers the values newly ticked, joined by
 * the facet's key; what was in force before shows its tick, but only the sheet takes it back.
 */
@Component({
  selector: 'modal-page',
  imports: [
    AnimatedLoader,
    ConnectionPane,
    FacetRow,
    IonButton,
    IonContent,
    IonList,
    PageActions,
    PageHeader,
    SearchBox,
  ],
  template: `
    <page-header [title]="picker().title" />
    <ion-content>
      @if (!picker().isOwnSearch) {
        <search-box (settled)="searchTerm.set($event)" />
      }
      <ion-list>
        @for (value of shown(); track value) {
          <facet-row
            [checked]="ticked().has(value.key)"
            [count]="value.count"
            [counted]="!picker().isOwnSearch"
            (ticked)="getChanged(value.key, $event)"
            >{{ value.key }}</facet-row
          >
        }
      </ion-list>
      @if (answer.reply() && !shown().length) {
        <p class="quiet" role="status">Nothing found.</p>
      }
      @if (isCut()) {
        <p class="quiet">Only the first {{ answer.reply()?.length }} are listed.</p>
      }
      @if (answer.loading()) {
        <animated-loader src="assets/loaddata.json" />
      }
      <connection-pane [failure]="answer.failure()" (again)="load()" />
    </ion-content>
    <page-actions><ion-button (click)="selectAndDismiss()">Ok</ion-button></page-actions>
  `,
  styles: `
    ion-list:empty {
      display: none;
    }
    p {
      margin: var(--gap);
      text-align: center;
    }
  `,
})
export class FacetPicker implements OnInit {
  readonly pageName = input.required<PickerPage>();
  /** The sheet's values of the facet, those in force ticked. */
  readonly data = input<readonly FacetValue[]>([]);
  /** The list's own request. */
  readonly url = input('');

  protected readonly picker = computed(() => pickerOf(this.pageName()));
  /**
   * Loading, reply and failure are all read from this object by the template.
   */
  protected readonly answer = new Answer(() => this.ask());
  protected readonly searchTerm = signal('');
  /**
   * Only the rows are filtered, so a ticked value stays chosen while the search text hides it.
   */
  protected readonly shown = computed(() =>
    holding(this.answer.reply() ?? [], this.searchTerm().trim(), ({ key }) => key),
  );
  /** The server ends the list without a word. */
  protected readonly isCut = computed(() => {
    // The limit is looked up in the request itself, because it differs between pickers. Without a
    // request there is no limit, and the list does not count as cut.
    const limit = this.query().find(([key]) => key === 'limit')?.[1];
    return !!limit && this.answer.reply()?.length === Number(limit);
  });
  /**
   * Holds the values in force as well as the new ones, by key.
   */
  protected readonly ticked = signal<ReadonlySet<string>>(new Set());

  /**
   * Its insertion order is the order of the answer. No signal is needed, as the template does not
   * read it.
   */
  private readonly chosen = new Set<string>();
  private readonly server = inject(MainServer);
  private readonly entitlement = inject(Entitlement);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);

  ngOnInit(): void {
    const inForce = this.data().filter(({ isChecked }) => isChecked);
    // The ticks are set before loading starts, so the rows arrive with the right boxes ticked.
    this.ticked.set(new Set(inForce.map(({ key }) => key)));
    void this.load();
  }

  protected async load(): Promise<void> {
    // A picker that depends on the list's request has nothing to ask when it got no url.
    if (!this.query().length) return;
    const outcome = await this.answer.load();
    // The connection pane gets the failure in any case; this adds a notice for pickers that ask
    // for one.
    if (outcome?.ok === false && this.picker().tells) this.tell(outcome.failure);
  }

  protected getChanged(key: string, isTicked: boolean): void {
    // A copy is needed, since a signal given the same set again would not notify its readers.
    const ticked = new Set(this.ticked());
    // Unticking a value in force leaves the answer as it was, but ticking it again makes it a new
    // choice and part of the answer.
    for (const keys of [ticked, this.chosen]) {
      if (isTicked) keys.add(key);
      else keys.delete(key);
    }
    this.ticked.set(ticked);
  }

  protected selectAndDismiss(): void {
    const { kind, nothing } = this.picker();
    // For courts, D and then "A & B" give "D&courts=A & B", and a single value stands alone. With
    // nothing chosen the picker stays open and shows its alert.
    if (this.chosen.size) void this.overlays.close([...this.chosen].join(`&${kind}=`));
    else void this.notices.presentAlert(...nothing);
  }

  private ask(): Promise<Outcome<readonly FacetValue[]>> {
    return this.server.get('api/search', {
      query: this.query(),
      // The reply may carry several facets, of which only this picker's is kept.
      read: (sent) => facetsOfReply(sent)[this.picker().kind],
    });
  }

  private query(): SearchQuery {
    const picker = this.picker();
    // A picker with its own search ignores the url, and asks for the first 100 values in the
    // user's journals.
    if (!picker.isOwnSearch) return this.url() ? facetQuery(this.url(), picker) : [];
    const journals = each('journals', this.entitlement.journals);
    return [['facetfield', picker.field], ...journals, ['limit', 100], ['offset', 0]];
  }

  private tell({ kind, text }: Failure): void {
    if (kind === 'code') this.notices.presentToast('Something went wrong');
    else this.notices.presentError(text);
  }
}
