import { inject, Injectable } from '@angular/core';
import { SILENT } from './main-server';
import { Shop, type CartLine } from './shop';

type Lines = readonly CartLine[];

/** Of what lies in a customer's cart, only what was ordered leaves it. */
@Injectable({ providedIn: 'root' })
export class OrderedCart {
  private readonly shop = inject(Shop);

  /** The lines as an order names them. The shop takes out whole rows; one that holds more goes unnamed. */
  async named(customer_id: string | null, lines: Lines): Promise<Lines> {
    const cart = await this.look(customer_id, lines);
    return lines.map((line) => (restOf(line, cart) ? { ...line, cart_id: undefined } : line));
  }

  /** Leaves the rest in the rows that the order did not name. */
  async take(customer_id: string | null, lines: Lines): Promise<void> {
    const cart = await this.look(customer_id, lines);
    for (const line of lines) {
      const quantity = restOf(line, cart);
      if (!quantity) continue;
      const { product_id } = line;
      const change = { customer_id, product_id, quantity, mobile_id: await this.shop.deviceId() };
      await this.shop.post('updatecart', change, { notices: SILENT });
    }
    await this.shop.loadCart();
  }

  private async look(customer_id: string | null, lines: Lines): Promise<Lines> {
    if (!lines.some((line) => 'cart_id' in line)) return [];
    const customer = { islogin: 'yes', customer_id, customer_name: null };
    const cart = await this.shop.cartOf(customer, { notices: SILENT, seconds: 20 });
    return cart.ok ? cart.reply : [];
  }
}

/** How many pieces of a line's row are in the cart beyond those ordered. */
function restOf(line: CartLine, cart: Lines): number {
  const row = 'cart_id' in line && cart.find((one) => one['cart_id'] === line['cart_id']);
  return row ? Math.max(0, Number(row.quantity) - Number(line.quantity)) : 0;
}
