import { Component, inject, input, output } from '@angular/core';
import { Shop, type Product } from '../../providers/shop';
import { ListEnd } from '../../ui/list-end';
import { ProductCard } from './product-card';
import type { Shelf } from './shelf';

/** The products of a shelf, two in a row unless the text is too large for it, with the customer's hearts. */
@Component({
  selector: 'product-grid',
  imports: [ListEnd, ProductCard],
  template: `
    @let all = shelf();
    <div [class.passing]="all.list.loading()">
      @for (product of all.list.rows(); track product.product_id) {
        <product-card
          [product]="product"
          [wished]="all.isWished(product)"
          (toggled)="toggle(product)"
        />
      }
    </div>
    <list-end [list]="all.list" [more]="more()" />
  `,
  styles: `
    :host {
      display: contents;
    }
    div {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(min(100%, max(8.5rem, 40%)), 1fr));
      gap: var(--gap-small);
      padding: var(--gap-small);
    }
  `,
})
export class ProductGrid {
  readonly shelf = input.required<Shelf>();
  readonly more = input<string>();
  /** A wish went on or off the customer's list. */
  readonly toggled = output();
  private readonly shop = inject(Shop);

  protected async toggle(product: Product): Promise<void> {
    const shelf = this.shelf();
    const isWished = shelf.isWished(product);
    if (await this.shop.toggleWish(shelf.customer, product.product_id, isWished))
      this.toggled.emit();
  }
}
