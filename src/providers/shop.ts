import { computed, inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import { DeviceId } from '../device/device-id';
import { JsonHttp } from '../device/json-http';
import { assumed } from '../environments/assumptions';
import { environment } from '../environments/environment';
import { LocalStore } from './local-store';
import { MainServer, SILENT, type Call, type Outcome } from './main-server';
import { Notices, type Wait } from './notices';
import { blockOf, type Block } from './paged-list';
import {
  asNumber,
  asSent,
  asText,
  isRecord,
  Lacking,
  listOf,
  needed,
  recordOf,
  wholeRecord,
  type Read,
  type Reading,
} from './reading';

/** A number as it came, since it goes back so: only commas go, and what is no number is empty. */
const asFigure: Read<string | number> = (sent) => {
  if (typeof sent === 'number') return sent;
  const digits = asText(sent).replaceAll(',', '').trim();
  return isNaN(Number(digits)) ? '' : digits;
};

/** What every product tells, also one in a cart or an order. It travels on whole, with all it holds. */
export const productFields = {
  product_id: asSent,
  model: asText,
  /** In rupees. */
  price: asFigure,
  /** The name of its picture. */
  image: asText,
};

const product = wholeRecord({ ...productFields, desc: asText });
export type Product = Reading<typeof product>;

const cartLine = wholeRecord({ ...productFields, quantity: asFigure });
export type CartLine = Reading<typeof cartLine>;

const review = recordOf({
  author: asText,
  text: asText,
  /** Whole stars. */
  rating: asNumber,
  date_added: asText,
});
export type Review = Reading<typeof review>;

const descriptions = recordOf({ productdescp: listOf(recordOf({ desc_mobile: asText })) });

/** Who shops, as the last sign-in or sign-out left it. */
export interface Customer {
  /** "yes" while signed in, "no" after signing out, null before either. */
  readonly islogin: string | null;
  readonly customer_id: string | null;
  readonly customer_name: string | null;
}

export const isSignedIn = ({ islogin }: Customer) => islogin === 'yes';

export type ShopCall = Pick<Call, 'notices' | 'wait' | 'seconds'>;
type Reads<Reply> = { readonly read: Read<Reply> };

export const PROCESSING: Wait = { spinner: 'dots', content: 'Processing please wait…' };

/**
 * The shop server. It knows a customer by id and a guest by the device, and answers a GET with a list
 * under a name of its own, a POST with a bare value.
 */
@Injectable({ providedIn: 'root' })
export class Shop {
  /** What lay in the cart when it was last looked into. */
  readonly cart = computed(() => this.known()?.lines);
  /** Entries in the cart, for the badge. */
  readonly cartCount = computed(() => this.cart()?.length);
  /** Tells of each sign-in; one may end after its page was left. */
  readonly signedIn = new Subject<void>();

  private readonly server = inject(MainServer);
  private readonly http = inject(JsonHttp);
  private readonly store = inject(LocalStore);
  private readonly device = inject(DeviceId);
  private readonly notices = inject(Notices);
  private readonly underway = new Set<string>();
  private readonly known = signal<{ path: string; lines: readonly CartLine[] } | undefined>(
    undefined,
  );
  private looks = 0;
  private joining = Promise.resolve();

  get customer(): Customer {
    return {
      islogin: this.store.get('islogin'),
      customer_id: this.store.get('customer_id'),
      customer_name: this.store.get('customer_name'),
    };
  }

  /** From now on this customer shops, and takes along what they gathered as a guest. */
  signIn(customer_id: string, customer_name: string): void {
    const before = this.customer;
    this.store.set('islogin', 'yes');
    this.store.set('customer_id', customer_id);
    this.store.set('customer_name', customer_name);
    if (!isSignedIn(before)) this.joining = this.joinCarts(before);
    this.signedIn.next();
  }

  /** Ends when nothing is on its way from a guest's cart to the customer's. */
  cartsJoined(): Promise<void> {
    return this.joining;
  }

  get<Reply>(path: string, { read, ...call }: ShopCall & Reads<Reply>): Promise<Outcome<Reply>> {
    const address = `${environment.shopOrigin}MobileApp/opencart/api/user/${path}`;
    return this.server.send(call, false, async () => {
      const sent = await this.http.get<unknown>(address, call.seconds);
      // Lists never come as a bare text; a fault may.
      if (typeof sent !== 'object' || !sent) throw new Lacking();
      return { ok: true, reply: read(sent) };
    });
  }

  /** The rows that the reply holds under that name, which is also the path unless one is given. */
  list<Row>(
    name: string,
    { read, path = name, ...call }: ShopCall & Reads<Row> & { readonly path?: string },
  ): Promise<Outcome<readonly Row[]>> {
    const reply = recordOf({ [name]: listOf(read) });
    return this.get(path, { ...call, read: holding(name, (sent) => reply(sent)[name]) });
  }

  /** Products under that name, and how many there are in all. */
  products(name: string, path = name): Promise<Outcome<Block<Product>>> {
    return this.get(path, { read: holding(name, blockOf(name, product)) });
  }

  /**
   * Answers the server's words unless told to read something else. The same request again while it
   * runs is a second tap: it sends nothing and changes nothing.
   */
  post<Reply>(script: string, body: object, call: ShopCall & Reads<Reply>): Promise<Outcome<Reply>>;
  post(script: string, body: object, call?: ShopCall): Promise<Outcome<string>>;
  async post(
    script: string,
    body: object,
    call: ShopCall & Partial<Reads<unknown>> = { wait: PROCESSING, notices: {} },
  ): Promise<Outcome<unknown>> {
    const { read = needed(asText) } = call;
    const request = script + JSON.stringify(body);
    if (this.underway.has(request)) return { ok: false, failure: { kind: 'expired' } };
    this.underway.add(request);
    const address = `${environment.shopOrigin}MobileApp/${script}.php`;
    const outcome = await this.server.send(call, false, async () => ({
      ok: true,
      reply: read(await this.http.post<unknown>(address, body, call.seconds)),
    }));
    this.underway.delete(request);
    return outcome;
  }

  /**
   * Changes a list that is then loaded again: only the list tells what came of it, so any answer will
   * do, even a lost one. Shows the server's words, if it has any; answers whether the list may have changed.
   */
  async change(script: string, body: object): Promise<boolean> {
    const read = (sent: unknown) => (typeof sent === 'string' ? sent : '');
    const outcome = await this.post(script, body, { wait: PROCESSING, notices: {}, read });
    if (outcome.ok && outcome.reply) this.notices.presentToast(outcome.reply);
    return outcome.ok || outcome.failure.kind !== 'expired';
  }

  deviceId(): Promise<string> {
    return this.device.get();
  }

  /** Looks into a customer's cart, that of whoever shops now unless told otherwise. */
  async loadCart(
    customer = this.customer,
    call: ShopCall = {},
  ): Promise<Outcome<readonly CartLine[]>> {
    const look = ++this.looks;
    const path = await this.cartPath(customer);
    const cart = await this.cartOf(customer, call);
    if (cart.ok && look === this.looks) this.known.set({ path, lines: cart.reply });
    return cart;
  }

  /** The same without showing it. */
  async cartOf(customer: Customer, call: ShopCall = {}): Promise<Outcome<readonly CartLine[]>> {
    return this.list('cart', { ...call, path: await this.cartPath(customer), read: cartLine });
  }

  /**
   * Puts one piece into the cart of whoever shops now. Only the cart itself tells whether it went in.
   * Answers whether there is something to see there, once the notice of it has gone.
   */
  async addToCart(
    product_id: string | number,
    guest: { customer_idlogout?: string } = {},
  ): Promise<boolean> {
    const { customer } = this;
    const { islogin: islog, customer_id } = customer;
    const known = this.known();
    const isKnown = known?.path === (await this.cartPath(customer));
    const before = isKnown ? piecesOf(product_id, known.lines) : 0;
    const body = {
      customer_id,
      ...(islog === 'yes' ? {} : guest),
      product_id,
      quantity: 1,
      mobile_id: await this.device.get(),
      islog,
    };
    const endWait = this.notices.presentLoading(PROCESSING);
    const outcome = await this.post('addtocart', body, { notices: {}, read: asText });
    const cart = outcome.ok ? await this.loadCart(customer) : undefined;
    endWait();
    if (!cart) return false;
    // The cart's own page says why it cannot be seen, and asks again.
    if (!cart.ok) return true;
    if (piecesOf(product_id, cart.reply) <= before) {
      this.tell('The product could not be put into your cart.');
      return false;
    }
    await this.notices.presentOffer('Product has been added to cart', 'View Cart');
    return true;
  }

  /**
   * Puts what someone gathered as a guest into the cart of the customer as whom they have signed in.
   * Only what has arrived there leaves the guest's.
   */
  private async joinCarts(guest: Customer): Promise<void> {
    const gathered = await this.loadCart(guest);
    const { customer } = this;
    const { customer_id } = customer;
    const mobile_id = await this.device.get();
    const silently = { notices: SILENT, read: asText };
    for (const { product_id, quantity } of gathered.ok ? gathered.reply : []) {
      const line = { product_id, quantity: Number(quantity) || 1, mobile_id };
      await this.post('addtocart', { customer_id, ...line, islog: 'yes' }, silently);
    }
    const joined = await this.loadCart(customer);
    if (!gathered.ok || !joined.ok) return;
    for (const { product_id } of gathered.reply) {
      if (!piecesOf(product_id, joined.reply)) continue;
      const line = { customer_id: 'not found', product_id, mobile_id };
      await this.post('deletecart', line, silently);
    }
  }

  /**
   * The address of a customer's cart; a guest's belongs to the device. It ends as the server knows
   * it: "=yes", "=no" after signing out, "=null" before any sign-in.
   */
  private async cartPath({ islogin, customer_id }: Customer): Promise<string> {
    const device = encodeURIComponent(await this.device.get());
    const owner = islogin === 'yes' ? `${device}*${segment(customer_id)}` : device;
    return `cart/${owner}=${islogin}`;
  }

  /**
   * A product as it is sold today. The shop's search knows it by its title; a failure of the kind
   * "code" says that it does not.
   */
  async today({
    product_id,
    model,
  }: Pick<Product, 'product_id' | 'model'>): Promise<Outcome<Product>> {
    const path = `searchproduct/${segment(model)}`;
    const found = await this.list('searchproduct', { path, read: product });
    if (!found.ok) return { ok: false, failure: found.failure };
    const sold = found.reply.find((row) => String(row.product_id) === String(product_id));
    if (!sold) return { ok: false, failure: { kind: 'code' } };
    // A price that cannot be read must not be charged as nothing.
    return Number(sold.price) > 0
      ? { ok: true, reply: sold }
      : { ok: false, failure: { kind: 'failed' } };
  }

  /** The products that the customer wishes for. */
  wishes(): Promise<Outcome<readonly Product[]>> {
    const path = `wishlist/${segment(this.customer.customer_id)}`;
    return this.list('wishlist', { path, read: product });
  }

  /** Answers whether the wish went on or off the customer's list, or nothing when it did neither. */
  async toggleWish(
    product_id: string | number,
    wish_status: boolean | 'true' | undefined,
  ): Promise<'insert' | 'delete' | undefined> {
    const { customer } = this;
    if (!isSignedIn(customer)) {
      this.tell('Please Login first to Add to the Wishlist ');
      return undefined;
    }
    const { customer_id } = customer;
    const body = { product_id, customer_id, wish_status };
    const outcome = await this.post('deletewishlist', body, { notices: {} });
    if (!outcome.ok) return undefined;
    const change = outcome.reply;
    if (change !== 'insert' && change !== 'delete') {
      this.tell('Your wishlist could not be changed.');
      return undefined;
    }
    const done = change === 'insert' ? 'added' : 'removed';
    this.tell(`Your product has been ${done} successfully from Wishlist.`);
    return change;
  }

  /** The description of a product for phones; empty where there is none. */
  description(product_id: string | number): Promise<Outcome<string>> {
    const path = `productdescp/${segment(product_id)}`;
    const read = (sent: unknown) => descriptions(sent).productdescp[0]?.desc_mobile ?? '';
    return this.get(path, { read });
  }

  reviews(product_id: string | number | undefined): Promise<Outcome<readonly Review[]>> {
    return this.list('review', { path: `review/${segment(product_id)}`, read: review });
  }

  /** Shows the server's words about the review; answers whether it has taken it. */
  async addReview(
    product_id: string | number | undefined,
    text: string,
    rating: number,
    wait: Wait = PROCESSING,
  ): Promise<boolean> {
    const { customer_id, customer_name: author } = this.customer;
    const body = { customer_id, product_id, author, text, rating, status: 0 };
    const outcome = await this.post('addreview', body, { wait, notices: {} });
    if (!outcome.ok) return false;
    this.tell(outcome.reply);
    return !assumed.shop.refusal.test(outcome.reply);
  }

  /** A notice of the shop, at the foot of the screen. */
  tell(message: string, duration = 3000): void {
    this.notices.presentToast(message, duration, 'bottom');
  }
}

/** A reply without its list has no rows, unless something else came in its place. */
function holding<Reply>(name: string, read: Read<Reply>): Read<Reply> {
  return (sent) => {
    const names = isRecord(sent) ? Object.keys(sent) : [];
    if (names.length && !names.includes(name) && !names.includes('count')) throw new Lacking();
    return read(sent);
  };
}

function piecesOf(product_id: string | number, lines: readonly CartLine[]): number {
  return lines
    .filter((line) => String(line.product_id) === String(product_id))
    .reduce((sum, { quantity }) => sum + (Number(quantity) || 1), 0);
}

/** One part of an address; what is not there is named "null". */
export function segment(value: string | number | null | undefined): string {
  return encodeURIComponent(String(value ?? null));
}

/** The address of a picture: in the size of the shop's lists, or as it was drawn. */
export function pictureAddress(name: string, size: 'small' | 'full' = 'small'): string {
  return `${environment.shopOrigin}image/${size === 'small' ? 'cache/cachemob/' : ''}${name}`;
}
