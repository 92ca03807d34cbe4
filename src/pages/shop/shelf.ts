import { computed, inject } from '@angular/core';
import { Answer } from '../../providers/answer';
import type { Outcome } from '../../providers/main-server';
import { PagedList, type Block } from '../../providers/paged-list';
import { isSignedIn, Shop, type Product } from '../../providers/shop';

const SIZE = 10;

export type Order = 'ASC' | 'DESC';

/** The products that a page offers, and which of them the customer wishes for. */
export class Shelf {
  private readonly shop = inject(Shop);
  private readonly wishes = new Answer(() => this.shop.wishes(this.customer));

  /** Who looks at the shelf, from the moment in which it is made or visited. */
  customer = this.shop.customer;
  private readonly wished = computed(
    () => new Set(this.wishes.reply()?.map(({ product_id }) => String(product_id))),
  );
  readonly list: PagedList<Product>;

  constructor(source: (offset: number) => Promise<Outcome<Block<Product>>>) {
    this.list = new PagedList(
      (offset) => {
        if (!offset) this.loadWishes();
        return source(offset);
      },
      { size: SIZE, keepsRows: true },
    );
  }

  /** Someone may have signed in or out since. */
  visit(): void {
    this.customer = this.shop.customer;
    this.loadWishes();
  }

  isWished({ product_id }: Product): boolean {
    return this.wished().has(String(product_id));
  }

  loadWishes(): void {
    if (isSignedIn(this.customer)) void this.wishes.load();
    else this.wishes.clear();
  }
}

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
