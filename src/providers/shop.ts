import { inject, Injectable, signal } from '@angular/core';
import { DeviceId } from '../device/device-id';
import { JsonHttp } from '../device/json-http';
import { environment } from '../environments/environment';
import { LocalStore } from './local-store';
import { MainServer, mapped, type Call, type Outcome } from './main-server';
import { Notices, type Wait } from './notices';

/** A product as the shop's lists give it; it travels on whole, further fields included. */
export interface Product {
  readonly product_id: string;
  readonly model: string;
  /** In rupees, a decimal number as text. */
  readonly price: string;
  /** The name of its picture. */
  readonly image: string;
  readonly desc?: string;
}

export interface Review {
  readonly author: string;
  readonly text: string;
  /** Whole stars. */
  readonly rating: string;
  readonly date_added: string;
}

/** Who shops, as the last sign-in or sign-out left it. */
export interface Customer {
  /** "yes" while signed in, "no" after signing out, null before either. */
  readonly islogin: string | null;
  readonly customer_id: string | null;
  readonly customer_name: string | null;
}

export const isSignedIn = ({ islogin }: Customer) => islogin === 'yes';

type ShopCall = Pick<Call, 'notices' | 'wait'>;

export const PROCESSING: Wait = { spinner: 'dots', content: 'Processing please wait…' };

/**
 * The shop server. It knows a customer by id and a guest by the device, and answers a GET with a list
 * under a name of its own, a POST with a bare value.
 */
@Injectable({ providedIn: 'root' })
export class Shop {
  /** Entries in the cart, for the badge. */
  readonly cartCount = signal<number | undefined>(undefined);

  private readonly server = inject(MainServer);
  private readonly http = inject(JsonHttp);
  private readonly store = inject(LocalStore);
  private readonly device = inject(DeviceId);
  private readonly notices = inject(Notices);
  private readonly underway = new Set<string>();

  get customer(): Customer {
    return {
      islogin: this.store.get('islogin'),
      customer_id: this.store.get('customer_id'),
      customer_name: this.store.get('customer_name'),
    };
  }

  get<Reply>(path: string, call: ShopCall = {}): Promise<Outcome<Reply>> {
    const address = `${environment.shopOrigin}MobileApp/opencart/api/user/${path}`;
    return this.server.send(call, false, async () => ({
      ok: true,
      reply: await this.http.get<Reply>(address),
    }));
  }

  /** The rows that the reply holds under that name; a reply without them has failed. */
  async list<Row>(name: string, path = name, call?: ShopCall): Promise<Outcome<readonly Row[]>> {
    const outcome = await this.get<Readonly<Record<string, readonly Row[]>>>(path, call);
    return mapped(outcome, ({ [name]: rows }) => (Array.isArray(rows) ? rows : undefined));
  }

  /** The same request again while it runs is a second tap: it sends nothing and changes nothing. */
  async post<Reply = unknown>(
    script: string,
    body: object,
    call: ShopCall = { wait: PROCESSING, notices: {} },
  ): Promise<Outcome<Reply>> {
    const request = script + JSON.stringify(body);
    if (this.underway.has(request)) return { ok: false, failure: { kind: 'expired' } };
    this.underway.add(request);
    const address = `${environment.shopOrigin}MobileApp/${script}.php`;
    const outcome = await this.server.send<Reply>(call, false, async () => ({
      ok: true,
      reply: await this.http.post<Reply>(address, body),
    }));
    this.underway.delete(request);
    return outcome;
  }

  deviceId(): Promise<string> {
    return this.device.get();
  }

  /**
   * The address of a customer's cart; a guest's belongs to the device. It ends as the server knows
   * it: "=yes", "=no" after signing out, "=null" before any sign-in.
   */
  async cartPath({ islogin, customer_id }: Customer): Promise<string> {
    const device = encodeURIComponent(await this.device.get());
    const owner = islogin === 'yes' ? `${device}*${segment(customer_id)}` : device;
    return `cart/${owner}=${islogin}`;
  }

  async countCart(): Promise<void> {
    const cart = await this.list('cart', await this.cartPath(this.customer));
    if (cart.ok) this.cartCount.set(cart.reply.length);
  }

  /** Puts one piece into the cart of whoever shops now; answers when the notice of it has gone. */
  async addToCart(
    product_id: string,
    guest: { customer_idlogout?: string } = {},
  ): Promise<boolean> {
    const { islogin: islog, customer_id } = this.customer;
    const outcome = await this.post('addtocart', {
      customer_id,
      ...(islog === 'yes' ? {} : guest),
      product_id,
      quantity: 1,
      mobile_id: await this.device.get(),
      islog,
    });
    if (!outcome.ok) return false;
    void this.countCart();
    await this.notices.presentOffer('Product has been added to cart', 'View Cart');
    return true;
  }

  /** Answers whether the wish went on or off the customer's list, or nothing when it did neither. */
  async toggleWish(
    customer: Customer,
    product_id: string,
    wish_status: boolean | 'true' | undefined,
  ): Promise<'insert' | 'delete' | undefined> {
    if (!isSignedIn(customer)) {
      this.tell('Please Login first to Add to the Wishlist ');
      return undefined;
    }
    const { customer_id } = customer;
    const body = { product_id, customer_id, wish_status };
    const outcome = await this.post<string>('deletewishlist', body, { notices: {} });
    const change = outcome.ok ? outcome.reply : undefined;
    if (change !== 'insert' && change !== 'delete') return undefined;
    const done = change === 'insert' ? 'added' : 'removed';
    this.tell(`Your product has been ${done} successfully from Wishlist.`);
    return change;
  }

  /** Answers whether the review was taken; the server's words about it are shown. */
  async addReview(
    { customer_id, customer_name: author }: Customer,
    product_id: string | undefined,
    text: string,
    rating: number,
    wait: Wait = PROCESSING,
  ): Promise<boolean> {
    const body = { customer_id, product_id, author, text, rating, status: 0 };
    const outcome = await this.post('addreview', body, { wait, notices: {} });
    if (outcome.ok) this.tell(String(outcome.reply));
    return outcome.ok;
  }

  /** A notice of the shop, at the foot of the screen. */
  tell(message: string, duration = 3000): void {
    this.notices.presentToast(message, duration, 'bottom');
  }
}

/** One part of an address; what is not there is named "null". */
export function segment(value: string | number | null | undefined): string {
  return encodeURIComponent(String(value ?? null));
}

/** The address of a picture: in the size of the shop's lists, or as it was drawn. */
export function pictureAddress(name: string, size: 'small' | 'full' = 'small'): string {
  return `${environment.shopOrigin}image/${size === 'small' ? 'cache/cachemob/' : ''}${name}`;
}
