/*
 * Passes a submitted search text through load to a Shelf, whose list fetches the matches and feeds
 * the product grid. Spoken words only fill the box and still have to be submitted. The text in the
 * box and the term last searched for are kept apart, so typing alone does not change what the list
 * asks for. Choosing an order searches again with the text now in the box.
 */
import { Component, inject, signal } from '@angular/core';
import { search } from 'ionicons/icons';
import { Shop } from '../../../providers/shop';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { CartButton } from '../cart-button';
import { ProductGrid } from '../product-grid';
import { ordered, Shelf, whole } from '../shelf';
import { SortBy } from '../sort-by';

/** Finds products by typed or spoken words. */
@Component({
  selector: 'page-productsearch',
  imports: [
    CartButton,
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonToolbar,
    PageHeader,
    ProductGrid,
    SearchBox,
    SortBy,
    VoiceButton,
  ],
  template: `
    <page-header title="Product Search page" always-menu>
      <cart-button />
      <ion-toolbar>
        <search-box
          #box
          placeholder="Search products"
          [pause]="0"
          [(text)]="text"
          (submitted)="load($event)"
        >
          <voice-button (heard)="text.set($event)" />
          <ion-button
            fill="clear"
            aria-label="Search"
            title="Filter"
            [disabled]="!box.canSubmit()"
            (click)="box.submit()"
          >
            <ion-icon slot="icon-only" aria-hidden="true" [icon]="searchIcon" />
          </ion-button>
        </search-box>
      </ion-toolbar>
    </page-header>
    <ion-content hide-fab>
      @if (shelf.list.total()) {
        <sort-by [order]="shelf.order()" [disabled]="!text()" (chosen)="load(text(), $event)" />
      }
      <product-grid [shelf]="shelf" />
    </ion-content>
  `,
  styles: `
    search-box {
      padding-inline-end: var(--gap-small);
    }
  `,
})
export class ProductsearchpagePage {
  protected readonly searchIcon = search;
  protected readonly text = signal('');
  /** What was searched for last. */
  private term = '';
  private readonly shop = inject(Shop);
  /**
   * Built in a field initializer because Shelf calls inject. The source reads the term at each
   * request, not when the shelf is built; with the order ASC the path ends in =ASC.
   */
  protected readonly shelf = new Shelf((offset, order) =>
    whole(this.shop, offset, 'searchproduct', `searchproduct/${ordered(this.term, order)}`),
  );

  protected ionViewWillEnter(): void {
    void this.shop.loadCart();
  }

  /**
   * Without an order the current one stays in force, so a new term keeps the sorting.
   */
  protected load(term: string, order = this.shelf.order()): void {
    // Must come before sort, which restarts the list: the source builds its path from term and
    // would otherwise ask for the previous one.
    this.term = term;
    this.shelf.sort(order);
  }
}
