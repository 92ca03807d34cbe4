import { Component, inject, signal } from '@angular/core';
import { search } from 'ionicons/icons';
import { segment, Shop } from '../../../providers/shop';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { CartButton } from '../cart-button';
import { ProductGrid } from '../product-grid';
import { Shelf, whole, type Order } from '../shelf';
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
        <sort-by [disabled]="!text()" (chosen)="load(text(), $event)" />
      }
      <product-grid [shelf]="shelf" (toggled)="load(term)" />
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
  protected term = '';
  private order = '';
  private readonly shop = inject(Shop);
  protected readonly shelf = new Shelf((offset) =>
    whole(this.shop, offset, 'searchproduct', `searchproduct/${segment(this.term)}${this.order}`),
  );

  protected ionViewWillEnter(): void {
    void this.shop.loadCart();
  }

  protected load(term: string, order?: Order): void {
    this.term = term;
    this.order = order ? `=${order}` : '';
    this.shelf.list.restart();
  }
}
