/*
 * Puts the shop's start page together from separate requests for categories, banners and products.
 * The products go through a Shelf, whose list calls ask for its blocks, and the sort control
 * restarts that list with an order. The constructor starts the list for the first time, whereas
 * categories, banners and cart are loaded on entering the page. None of these requests waits for
 * another.
 */
import { Component, computed, inject } from '@angular/core';
import { search } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import type { Outcome } from '../../../providers/main-server';
import { Menus } from '../../../providers/menus';
import { ownStack } from '../../../providers/navigation';
import type { Block } from '../../../providers/paged-list';
import { asText, recordOf } from '../../../providers/reading';
import { pictureAddress, Shop, type Product } from '../../../providers/shop';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { CartButton } from '../cart-button';
import { category, type Category } from '../categories';
import { ProductGrid } from '../product-grid';
import { Shelf, whole, type Order } from '../shelf';
import { SortBy } from '../sort-by';
import { BannerSlider } from './banner-slider';

/**
 * Each order has a request name of its own, which whole uses as the path too.
 */
const SORTED: Readonly<Record<Order, string>> = {
  ASC: 'filterbypriceasc',
  DESC: 'filterbypricedsc',
};

/** The shop's window: its categories, its banners and the whole catalogue. */
@Component({
  selector: 'page-shoppingpage',
  imports: [
    BannerSlider,
    CartButton,
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    PageHeader,
    ProductGrid,
    SortBy,
  ],
  template: `
    <page-header title="Shopping Cart" always-menu [home]="menus.isReader">
      <cart-button />
      <ion-button aria-label="Search products" (click)="stack.push('ProductsearchpagePage')">
        <ion-icon slot="icon-only" aria-hidden="true" [icon]="searchIcon" />
      </ion-button>
    </page-header>
    <ion-content hide-fab>
      <nav aria-label="Categories">
        @for (category of categories.reply(); track category.category_id) {
          <ion-button size="small" fill="outline" (click)="open(category)">
            {{ category.name }}
          </ion-button>
        }
      </nav>
      <sort-by
        [order]="shelf.order()"
        (chosen)="shelf.sort($event)"
        rising="Price(Low > High)"
        falling="Price(High > Low)"
      />
      @if (banners()?.length ?? !banner.failure()) {
        <banner-slider [pictures]="banners() ?? []" />
      }
      <product-grid more="Loading Users..." [shelf]="shelf" />
    </ion-content>
  `,
  styles: `
    /* The rows below stay in place when the categories come. */
    nav {
      display: flex;
      min-height: 60px;
      gap: var(--gap-small);
      padding: var(--gap-small);
      overflow-x: auto;
      scrollbar-width: none;
    }
    nav ion-button {
      flex: none;
      margin: 0;
    }
  `,
})
export class ShoppingpagePage {
  protected readonly stack = ownStack();
  protected readonly searchIcon = search;
  private readonly shop = inject(Shop);
  protected readonly menus = inject(Menus);

  /**
   * Has to be created in an injection context such as this initializer, since Shelf calls inject.
   */
  protected readonly shelf = new Shelf((offset, order) => this.ask(offset, order));
  protected readonly categories = new Answer(() => this.shop.list('catogery', { read: category }));
  protected readonly banner = new Answer(() =>
    this.shop.list('banner', { read: recordOf({ image: asText }) }),
  );
  /**
   * Stays undefined until there is a reply, which the template tells apart from an empty list: a
   * length of 0 hides the slider, while undefined keeps its room unless the request has failed.
   */
  protected readonly banners = computed(() =>
    this.banner.reply()?.map(({ image }) => pictureAddress(image)),
  );

  constructor() {
    // Fetches the first products without waiting for a choice of order. The shelf is ready here,
    // as fields are initialized before the constructor's body runs.
    this.shelf.list.restart();
  }

  /**
   * Loading here and not in the constructor brings categories, banners and cart up to date when
   * the customer returns to the page.
   */
  protected ionViewWillEnter(): void {
    void this.categories.load();
    void this.banner.load();
    void this.shop.loadCart();
  }

  /**
   * CategoryPage takes the two values under names of its own.
   */
  protected open({ category_id, name }: Category): void {
    void this.stack.push('CategoryPage', { categoryid: category_id, namevalue: name });
  }

  private ask(offset: number, order?: Order): Promise<Outcome<Block<Product>>> {
    // A sorted catalogue comes in one reply. For a later offset, say 40, whole answers without a
    // request: no rows and a total of 40, so nothing is left to fetch.
    if (order) return whole(this.shop, offset, SORTED[order]);
    // Unsorted, the products come in blocks, and the offset is part of the path: the block after
    // the first ten is product/10.
    return this.shop.products('product', `product/${offset}`);
  }
}
