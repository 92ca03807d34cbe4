import { computed, inject, signal } from '@angular/core';
import { Answer } from '../../providers/answer';
import type { Outcome } from '../../providers/main-server';
import { PagedList, type Block } from '../../providers/paged-list';
import { isSignedIn, segment, Shop, type Product } from '../../providers/shop';
import { onVisit } from './visits';

const SIZE = 10;

export type Order = 'ASC' | 'DESC';

/** The products that a page offers, in which order, and which of them the customer wishes for. */
export class Shelf {
  private readonly shop = inject(Shop);
  private readonly wishes = new Answer(() => this.shop.wishes());
  private readonly wished = computed(
    () => new Set(this.wishes.reply()?.map(({ product_id }) => String(product_id))),
  );
  /** The order chosen; until then, the server's own. */
  readonly order = signal<Order | undefined>(undefined);
  readonly list: PagedList<Product>;

  constructor(source: (offset: number, order?: Order) => Promise<Outcome<Block<Product>>>) {
    this.list = new PagedList(
      (offset) => {
        if (!offset && this.wishes.failure()) this.loadWishes();
        return source(offset, this.order());
      },
      { size: SIZE, keepsRows: true },
    );
    // Someone may have signed in or out since the last visit, or changed a wish elsewhere.
    onVisit(() => this.loadWishes());
  }

  sort(order?: Order): void {
    this.order.set(order);
    this.list.restart();
  }

  isWished({ product_id }: Product): boolean {
    return this.wished().has(String(product_id));
  }

  async toggleWish(product: Product): Promise<void> {
    if (await this.shop.toggleWish(product.product_id, this.isWished(product))) this.loadWishes();
  }

  private loadWishes(): void {
    if (isSignedIn(this.shop.customer)) void this.wishes.load();
    else this.wishes.clear();
  }
}

/** What products are looked for by, as the server reads it together with their order. */
export const ordered = (subject: string, order?: Order) =>
  segment(subject) + (order ? `=${order}` : '');

/** Products that come all at once: what would follow the first block is known to be nothing. */
export async function whole(
  shop: Shop,
  offset: number,
  name: string,
  path = name,
): Promise<Outcome<Block<Product>>> {
  if (offset) return { ok: true, reply: { rows: [], total: offset } };
  return shop.products(name, path);
}
