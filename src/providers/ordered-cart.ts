import { inject, Injectable } from '@angular/core';
import { SILENT } from './main-server';
import { Shop, type CartLine } from './shop';

type Lines = readonly CartLine[];

/** How many pieces lay in the customer's row of each line of an order; null where there is none. */
export type Pieces = readonly (number | null)[];

/** Of what lies in a customer's cart, only what was ordered leaves it. */
@Injectable({ providedIn: 'root' })
export class OrderedCart {
  private readonly shop = inject(Shop);

  /** Answers nothing when the cart cannot be read. */
  async look(customer_id: string | null, lines: Lines): Promise<Pieces | undefined> {
    const cart = await this.cart(customer_id, lines);
    return cart && lines.map((line) => Number(rowOf(line, cart)?.quantity ?? 0) || null);
  }

  /** Takes out what the shop has left there, unless the customer has changed it since. */
  async take(customer_id: string | null, lines: Lines, before: Pieces = []): Promise<void> {
    const cart = (await this.cart(customer_id, lines)) ?? [];
    for (const [at, line] of lines.entries()) {
      const pieces = Number(rowOf(line, cart)?.quantity);
      if (!pieces || pieces !== (before[at] ?? pieces)) continue;
      const { product_id } = line;
      const change = { customer_id, product_id, mobile_id: await this.shop.deviceId() };
      const quantity = pieces - Number(line.quantity);
      const call = { notices: SILENT };
      if (quantity > 0) await this.shop.post('updatecart', { ...change, quantity }, call);
      else await this.shop.post('deletecart', change, call);
    }
    await this.shop.loadCart();
  }

  private async cart(customer_id: string | null, lines: Lines): Promise<Lines | undefined> {
    if (!lines.some((line) => 'cart_id' in line)) return [];
    const customer = { islogin: 'yes', customer_id, customer_name: null };
    const cart = await this.shop.cartOf(customer, { notices: SILENT, seconds: 20 });
    return cart.ok ? cart.reply : undefined;
  }
}

/** The shop takes whole rows out of the cart; one that holds more than is ordered must go unnamed. */
export function namedRows(lines: Lines, pieces: Pieces | undefined): Lines {
  return lines.map((line, at) =>
    pieces && (pieces[at] ?? 0) <= Number(line.quantity) ? line : { ...line, cart_id: undefined },
  );
}

const rowOf = (line: CartLine, cart: Lines) =>
  'cart_id' in line ? cart.find((row) => row['cart_id'] === line['cart_id']) : undefined;
