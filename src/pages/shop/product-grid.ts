import { Component, input } from '@angular/core';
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
          (toggled)="all.toggleWish(product)"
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
}
