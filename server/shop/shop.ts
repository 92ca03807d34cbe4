/*
 * Keeps the shop's customers, carts, orders and reviews in memory, for as long as the Shop object
 * lives. Carts hang on an owner text that the caller makes up, while orders, wishes and addresses
 * hang on the customer. An order is joined to the carts only by the cart_id of its lines. Ids are
 * turned into text before they are compared, so callers may pass them as they came; what cannot be
 * found or accepted gives undefined, false or an empty list, not an exception.
 */
import { randomUUID } from 'node:crypto';
import { samplePassword } from '../sample-accounts';
import { articleById, firstReviews, type Article, type Review } from './catalogue';

export interface Address {
  readonly address_id: string;
  readonly [field: string]: unknown;
}

/**
 * One line of an order, with the article's values copied at the time of ordering. Lines placed
 * together share their invoice_prefix.
 */
interface OrderRow {
  readonly product_id: string;
  readonly model: string;
  readonly image: string;
  readonly price: string;
  readonly quantity: string;
  readonly currency_code: string;
  readonly payment_method: string;
  readonly invoice_prefix: string;
  /**
   * Set when a return is asked for; the order itself stays in the list.
   */
  returnReason?: string;
}

export interface Customer {
  readonly id: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly telephone: string;
  readonly email: string;
  password: string;
  readonly wishes: Set<string>;
  readonly addresses: Address[];
  /** The newest first. */
  orders: OrderRow[];
  /** Opened by whoever reads the customer's mail; it allows one new password. */
  proof?: { readonly code: string; isOpened: boolean };
}

/**
 * The cart_id is unique over all carts, which lets placeOrder remove a row without knowing its
 * owner.
 */
interface CartRow {
  readonly cart_id: string;
  readonly article: Article;
  quantity: number;
}

interface OrderLine {
  readonly product_id: unknown;
  readonly quantity: unknown;
  readonly cart_id?: unknown;
}

/**
 * Despite its name, product_id holds the list of lines, each with a product_id of its own.
 */
export interface OrderRecord {
  readonly action: string;
  readonly customer_id: unknown;
  readonly product_id: readonly OrderLine[];
  readonly total: number;
  readonly payment_method: string;
  readonly payment_code: string;
  readonly invoice_prefix: string;
  /** How many lines there are. */
  readonly pquantity: number;
}

/** Whether the order is worded as the shop knows it; "cod" is paid on delivery, and only that. */
function isWellFormed(order: OrderRecord): boolean {
  // The last condition compares two booleans, so "VPP" without "cod" fails just like "RAZORPAY"
  // with it. The number of lines given must match the list.
  const { action, product_id, total, payment_method, payment_code, pquantity } = order;
  const isPaidOnDelivery = payment_method === 'VPP';
  return (
    action === 'insert' &&
    typeof total === 'number' &&
    pquantity === product_id.length &&
    (isPaidOnDelivery || payment_method === 'RAZORPAY') &&
    isPaidOnDelivery === (payment_code === 'cod')
  );
}

type Registration = Pick<Customer, 'firstname' | 'lastname' | 'telephone' | 'email' | 'password'>;

/** What the shop keeps: its customers and their orders, the carts, the reviews. */
export class Shop {
  readonly reviews = firstReviews();
  private readonly customers: Customer[] = [];
  /** By device for guests, by customer for the others. */
  private readonly carts = new Map<string, CartRow[]>();
  private invoices = 0;

  /**
   * The sample customer has to be registered first to get the id 57.
   */
  constructor() {
    const customer = this.register({
      firstname: 'Asha',
      lastname: 'Verrin',
      telephone: '9800000057',
      email: 'buyer@example.com',
      password: samplePassword,
    });
    this.addAddress(customer, {
      firstname: 'Asha',
      lastname: 'Verrin',
      company: 'Verrin Chambers',
      address_1: '14 Court Lane',
      address_2: 'Second Floor',
      city: 'Pune',
      district: 'Pune',
      postcode: '411001',
      country_id: '99',
      country: 'India',
      zone_id: '1484',
      zone_name: 'Maharashtra',
    });
  }

  customer(id: unknown): Customer | undefined {
    // A missing id becomes the text "undefined" or "null", which equals no id.
    return this.customers.find((customer) => customer.id === String(id));
  }

  customerByEmail(email: string): Customer | undefined {
    return this.customers.find((known) => known.email.toLowerCase() === email.toLowerCase());
  }

  /**
   * Ids follow from the number of customers, 57, 58 and so on, and stay unique only while none is
   * removed. A taken email address is not noticed here; the caller has to look first.
   */
  register(entries: Registration): Customer {
    const customer: Customer = {
      ...entries,
      id: String(57 + this.customers.length),
      wishes: new Set(),
      addresses: [],
      orders: [],
    };
    this.customers.push(customer);
    return customer;
  }

  addAddress({ addresses }: Customer, fields: Readonly<Record<string, unknown>>): string {
    // Counts within one customer, so everybody's first address is 301 and the id means nothing
    // without its customer.
    const address_id = String(301 + addresses.length);
    addresses.push({ ...fields, address_id });
    return address_id;
  }

  /** Nobody has an empty cart, in which nothing stays. */
  cart(owner: string | undefined): CartRow[] {
    // This array is not stored, so whatever is put into it is lost.
    if (!owner) return [];
    const cart = this.carts.get(owner) ?? [];
    // Stores a new cart at once: callers change the returned array directly, and those changes
    // must reach the shop.
    this.carts.set(owner, cart);
    return cart;
  }

  addToCart(owner: string, article: Article, quantity: number): void {
    const cart = this.cart(owner);
    // An article already in the cart gets a larger quantity, 1 and 2 making 3, and keeps its
    // cart_id.
    const row = cart.find((known) => known.article === article);
    if (row) row.quantity += quantity;
    else cart.push({ cart_id: randomUUID(), article, quantity });
  }

  /** Records each line as an order and takes it out of the cart that it came from. */
  placeOrder(order: OrderRecord): boolean {
    const customer = this.customer(order.customer_id);
    const lines = order.product_id.map(({ product_id, quantity, cart_id }) => ({
      article: articleById(product_id),
      quantity: Number(quantity),
      cart_id,
    }));
    // An unknown article has no price, which turns the sum into NaN and makes the comparison with
    // the total fail below.
    const sum = lines.reduce(
      (total, { article, quantity }) => total + Number(article?.price) * quantity,
      0,
    );
    // Tested line by line, because a negative quantity could be hidden in the sum by the other
    // lines.
    const isSound = lines.every(({ quantity }) => Number.isInteger(quantity) && quantity > 0);
    // All tests come before the first change, so a refused order uses up no invoice number and
    // leaves the carts alone.
    if (!customer || !lines.length || !isSound || !isWellFormed(order)) return false;
    // With three pieces at 220 a total from 0 to 660 is accepted. The condition is negated as a
    // whole so that NaN is refused too.
    if (!(order.total >= 0 && order.total <= sum)) return false;
    // The counter runs across all customers; "INV-" becomes "INV-1" on the first order.
    const invoice_prefix = `${order.invoice_prefix}${++this.invoices}`;
    const rows = lines.map(({ article, quantity }) => {
      const { product_id, model, image, price } = article!;
      return {
        product_id,
        model,
        image,
        price,
        quantity: String(quantity),
        currency_code: 'INR',
        payment_method: order.payment_method,
        invoice_prefix,
      };
    });
    customer.orders = [...rows, ...customer.orders];
    // A line without cart_id adds undefined, which matches no row.
    const ordered = new Set(lines.map(({ cart_id }) => cart_id));
    // Goes through every cart because the lines do not say whose they came from. Each cart becomes
    // a new array, so one fetched earlier is no longer the stored one.
    for (const [owner, cart] of this.carts)
      this.carts.set(
        owner,
        cart.filter(({ cart_id }) => !ordered.has(cart_id)),
      );
    return true;
  }

  /** Requests carry no order number, so the newest order of the product is meant. */
  cancelOrder(customer: Customer | undefined, productId: unknown): boolean {
    const row = newestOrder(customer, productId);
    // Compares the row itself, not its product, so older orders of the same article stay.
    if (customer) customer.orders = customer.orders.filter((other) => other !== row);
    return !!row;
  }

  returnOrder(customer: Customer | undefined, productId: unknown, reason: string): boolean {
    const row = newestOrder(customer, productId);
    if (row) row.returnReason = reason;
    return !!row;
  }

  addReview(productId: string, review: Review): void {
    // Puts the new review in front of the earlier ones.
    this.reviews.set(productId, [review, ...(this.reviews.get(productId) ?? [])]);
  }
}

/**
 * Relies on the orders being kept newest first, since find stops at the first match.
 */
function newestOrder(customer: Customer | undefined, productId: unknown): OrderRow | undefined {
  return customer?.orders.find(({ product_id }) => product_id === String(productId));
}
