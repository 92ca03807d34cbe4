import { inject } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { Shop } from '../../providers/shop';

/**
 * For a page that offers products: puts one into the cart. The cart opens once the notice of it has
 * gone, unless the customer has gone on to another page by then.
 */
export function cartAdder(): (...product: Parameters<Shop['addToCart']>) => Promise<void> {
  const shop = inject(Shop);
  const stack = ownStack();
  return async (...product) => {
    if (await shop.addToCart(...product)) await stack.push('CartPage');
  };
}
