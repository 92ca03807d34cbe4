import { Component, inject, input, type OnInit } from '@angular/core';
import { Shop } from '../../../providers/shop';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { CartButton } from '../cart-button';
import { NothingHere } from '../nothing-here';
import { ProductGrid } from '../product-grid';
import { ordered, Shelf, whole } from '../shelf';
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
          <sort-by [order]="shelf.order()" (chosen)="shelf.sort($event)" />
        }
        <product-grid [shelf]="shelf" />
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
  protected readonly shelf = new Shelf((offset, order) =>
    whole(this.shop, offset, 'productbycat', `productbycat/${ordered(this.categoryid(), order)}`),
  );

  ngOnInit(): void {
    if (this.categoryid()) this.shelf.list.restart();
  }

  protected ionViewWillEnter(): void {
    void this.shop.loadCart();
  }
}
