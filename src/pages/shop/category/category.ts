import { Component, inject, input, type OnInit } from '@angular/core';
import { segment, Shop } from '../../../providers/shop';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { CartButton } from '../cart-button';
import { NothingHere } from '../nothing-here';
import { ProductGrid } from '../product-grid';
import { Shelf, whole, type Order } from '../shelf';
import { SortBy } from '../sort-by';

/** All products of one category. */
@Component({
  selector: 'page-category',
  imports: [CartButton, HideFabDirective, IonContent, NothingHere, PageHeader, ProductGrid, SortBy],
  template: `
    <page-header [title]="namevalue()"><cart-button /></page-header>
    <ion-content hide-fab>
      @if (categoryid()) {
        @if (shelf.list.total() !== 0) {
          <sort-by (chosen)="load($event)" />
        }
        <product-grid [shelf]="shelf" (toggled)="load()" />
      } @else {
        <nothing-here text="Choose a category to see its products." />
      }
    </ion-content>
  `,
})
export class CategoryPage implements OnInit {
  readonly categoryid = input('');
  readonly namevalue = input('Category');

  private readonly shop = inject(Shop);
  private order = '';
  protected readonly shelf = new Shelf((offset) =>
    whole(
      this.shop,
      offset,
      'productbycat',
      `productbycat/${segment(this.categoryid())}${this.order}`,
    ),
  );

  ngOnInit(): void {
    if (this.categoryid()) this.load();
  }

  protected ionViewWillEnter(): void {
    void this.shop.loadCart();
  }

  protected load(order?: Order): void {
    this.order = order ? `=${order}` : '';
    this.shelf.list.restart();
  }
}
