/*
 * Serves the requests of the shop's app by turning them into calls on one Shop object and shaping
 * what comes back as JSON, plain text or picture bytes. The route tables for catalogue, carts,
 * orders, customers and pictures are built once and joined at the end into the exported list.
 * Handlers look up the variable `shop` when a request arrives, so replacing it starts customers,
 * carts and orders afresh while the tables stay. The cart scripts and the cart list must build the
 * same owner text, or a row that was added would not be found again.
 */
import { randomUUID } from 'node:crypto';
import { open, type Route } from '../http';
import {
  articleById,
  articles,
  categories,
  countries,
  coupons,
  productOf,
  states,
  type Article,
} from './catalogue';
import { bannerNames, picture } from './pictures';
import { Shop, type Customer, type OrderRecord } from './shop';

/**
 * Handlers must read this variable at each request; a copy taken while the tables are built would
 * go on serving the old shop after a reset.
 */
let shop = new Shop();

/**
 * The new Shop has customer 57 alone, no carts or orders, and an invoice counter at 0.
 */
export function resetShop(): void {
  shop = new Shop();
}

/**
 * The number after "product/" counts articles to skip, not pages: 20 gives articles 20 to 29, as
 * far as they exist, and an empty one counts as 0.
 */
const pageSize = 10;

/** A GET answers an object whose list bears a name of its own. */
function list(name: string, answer: (parameter: string) => unknown): Route {
  // With nothing after the name the handler gets an empty string, so it need not deal with
  // undefined.
  return open('GET', `MobileApp/opencart/api/user/${name}`, ({ parameter = '' }) => ({
    json: answer(parameter),
  }));
}

/** A POST answers a bare value, mostly a text. */
function script<Body>(name: string, answer: (body: Partial<Body>) => unknown): Route {
  // The body is cast, not checked, which is why its type is Partial: each handler has to cope with
  // missing fields and values of another type.
  return open('POST', `MobileApp/${name}.php`, ({ body }) => ({
    json: answer(JSON.parse(body) as Partial<Body>),
  }));
}

/** Nobody reads an answer to these. */
function silent<Body>(name: string, run: (body: Partial<Body>) => void): Route {
  return open('POST', `MobileApp/${name}.php`, ({ body }) => {
    // Whether the run found anything is not reported; the reply is empty in either case.
    run(JSON.parse(body) as Partial<Body>);
    return { text: '' };
  });
}

/**
 * A missing field, null or a number becomes an empty string, so callers have one case to test for.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : '');
/**
 * Prices are kept as text, and compared as such "95" would come after "220".
 */
const byPrice = (one: Article, other: Article) => Number(one.price) - Number(other.price);

/** What stands before the last "=" sent as such, and the word after it. */
function divided(parameter: string): [subject: string, word: string] {
  // The split comes before the decoding, so "%3D" stays part of the subject.
  // "pocket%20edition=DESC" gives "pocket edition" and "DESC"; without "=" the end is the full
  // length, and the word comes out empty.
  const at = parameter.lastIndexOf('=');
  const end = at < 0 ? parameter.length : at;
  return [decodeURIComponent(parameter.slice(0, end)), parameter.slice(end + 1)];
}

/** In the order of that word; one that is neither of the two finds nothing. */
function sorted(found: readonly Article[], order: string) {
  // Without a word the articles keep the order of the catalogue.
  if (!order) return found.map(productOf);
  // The copy is needed because sort works in place and `found` may be the shared list of articles
  // itself.
  const rows = [...found].sort(byPrice).map(productOf);
  // Sorting is stable, so reversing also turns round articles of equal price: they come in the
  // opposite of catalogue order.
  if (order === 'DESC') return rows.reverse();
  return order === 'ASC' ? rows : [];
}

/** Who owns the cart of that key: "device=no" and "device=null" are a guest, "device*57=yes" is not. */
function cartOwner(key: string): string | undefined {
  // "phone*57=yes" splits into "phone*57" and "yes", and what follows the last "*" makes "customer
  // 57". An unknown flag gives undefined, for which the shop answers an empty cart.
  const [owner, flag] = divided(key);
  if (flag === 'yes') return `customer ${owner.slice(owner.lastIndexOf('*') + 1)}`;
  return flag === 'no' || flag === 'null' ? owner : undefined;
}

/**
 * In customer_id a guest is marked by null, "0" or "not found", depending on the script; mobile_id
 * then names the cart.
 */
interface CartBody {
  customer_id: string | null;
  product_id: string;
  quantity: number;
  mobile_id: string;
  islog: string | null;
}

/** Each script has a word of its own for a guest, whose cart is that of the device. */
function ownerOf({ customer_id, mobile_id }: Partial<CartBody>, guest: string | null) {
  // The comparison is strict, so only the script's own word makes a guest. A guest without a
  // device has no owner.
  if (customer_id === guest) return text(mobile_id) || undefined;
  // Any other id must be that of a known customer. "0" sent to addtocart is therefore refused, not
  // taken for a guest.
  return shop.customer(customer_id) && `customer ${customer_id}`;
}

/**
 * Number.isInteger does not convert, so the text "4" is refused just like 0, -1 or 1.5.
 */
const isCount = (quantity: unknown): quantity is number =>
  Number.isInteger(quantity) && Number(quantity) > 0;

const isNewPassword = (password: unknown): password is string => text(password) !== '';

/**
 * Names that end in "/" are those whose handler uses what follows them in the path.
 */
const catalogueRoutes = [
  list('catogery', () => ({ catogery: categories })),
  list('banner', () => ({ banner: bannerNames.map((image) => ({ image })) })),
  list('product/', (offset) => ({
    product: articles.slice(Number(offset), Number(offset) + pageSize).map(productOf),
    count: articles.length,
  })),
  list('filterbypriceasc', () => ({ filterbypriceasc: sorted(articles, 'ASC') })),
  list('filterbypricedsc', () => ({ filterbypricedsc: sorted(articles, 'DESC') })),
  list('productbycat/', (parameter) => {
    const [id, order] = divided(parameter);
    return {
      productbycat: sorted(
        articles.filter(({ category }) => category === id),
        order,
      ),
    };
  }),
  list('searchproduct/', (parameter) => {
    const [term, order] = divided(parameter);
    // An empty term splits into one empty word, which every text includes, so it finds the whole
    // catalogue.
    const words = term.toLowerCase().split(/\s+/);
    const found = articles.filter(({ model, author, details }) => {
      // The fields are joined so that each word may match in a different one: a title word and an
      // author's name together find the article.
      const all = `${model} ${author} ${details}`.toLowerCase();
      return words.every((word) => all.includes(word));
    });
    return { searchproduct: sorted(found, order) };
  }),
  list('productdescp/', (id) => {
    const article = articleById(id);
    return { productdescp: article ? [{ desc_mobile: article.details }] : [] };
  }),
  list('review/', (id) => ({ review: shop.reviews.get(id) ?? [] })),
  script<{ product_id: string; author: string; text: string; rating: number }>(
    'addreview',
    ({ product_id, author, text: words, rating }) => {
      // A rating of 0 passes because its type is tested, not its truth; a rating sent as text does
      // not.
      if (!articleById(product_id) || !author || typeof rating !== 'number')
        return 'Your review could not be added.';
      // This locale writes the day before the month, with slashes.
      const date_added = new Date().toLocaleDateString('en-GB');
      // The key must be text: the map compares strictly, and the review list looks up the text
      // from the path.
      shop.addReview(String(product_id), {
        author,
        text: text(words),
        rating: String(rating),
        date_added,
      });
      return 'Thank you for your review.';
    },
  ),
  list('wishlist/', (id) => ({
    wishlist: [...(shop.customer(id)?.wishes ?? [])].map((wish) => productOf(articleById(wish)!)),
  })),
  script<{ product_id: string; customer_id: string; wish_status: boolean | string }>(
    'deletewishlist',
    ({ product_id, customer_id, wish_status }) => {
      const wishes = shop.customer(customer_id)?.wishes;
      const id = String(product_id);
      // Only ids of known articles get into the set; the wishlist above relies on that when it
      // takes each article as found.
      if (!wishes || !articleById(id)) return 'error';
      // The mark tells whether the article is on the list now, so true removes it and false adds
      // it. Without a mark the set itself decides, which makes the call a toggle. String makes
      // true and "true" equal.
      if (String(wish_status ?? wishes.has(id)) === 'true') {
        wishes.delete(id);
        return 'delete';
      }
      wishes.add(id);
      return 'insert';
    },
  ),
];

const cartRoutes = [
  list('cart/', (key) => ({
    cart: shop.cart(cartOwner(key)).map(({ cart_id, article, quantity }) => ({
      ...productOf(article),
      cart_id,
      quantity: String(quantity),
    })),
  })),
  script<CartBody>('addtocart', (body) => {
    const article = articleById(body.product_id);
    const owner = ownerOf(body, null);
    const isSignedIn = body.islog === 'yes';
    // The two signs of being signed in have to agree: "yes" goes with a customer id, anything else
    // with null.
    if (!article || !owner || isSignedIn !== (body.customer_id !== null) || !isCount(body.quantity))
      return 'The product could not be added.';
    shop.addToCart(owner, article, body.quantity);
    return 'Product added.';
  }),
  script<CartBody>('updatecart', (body) => {
    // An undefined owner gets an empty cart, so no row is found and the reply below covers that
    // case too.
    const row = shop.cart(ownerOf(body, '0')).find(isOf(body.product_id));
    if (!row || !isCount(body.quantity)) return 'Your cart could not be changed.';
    // The row belongs to the stored cart, so this assignment is enough. It replaces the quantity,
    // where addtocart adds to it.
    row.quantity = body.quantity;
    return 'Your cart has been updated.';
  }),
  script<CartBody>('deletecart', (body) => {
    const cart = shop.cart(ownerOf(body, 'not found'));
    const at = cart.findIndex(isOf(body.product_id));
    // Without this test an index of -1 would make splice remove the last row.
    if (at < 0) return 'Your cart could not be changed.';
    cart.splice(at, 1);
    return 'The product has been removed from your cart.';
  }),
  list('coupon/', (code) => ({
    coupons: Object.hasOwn(coupons, code)
      ? articles.map(({ product_id }) => ({ product_id, ...coupons[code] }))
      : [],
  })),
];

/**
 * Converts the id once more to text, so that a product id sent as a number finds its row as well.
 */
function isOf(productId: unknown) {
  return ({ article }: { readonly article: Article }) => article.product_id === String(productId);
}

/**
 * Works as a list of what is let through; address_id is absent because the shop gives that number
 * itself.
 */
const addressFields = [
  'firstname',
  'lastname',
  'company',
  'address_1',
  'address_2',
  'city',
  'district',
  'postcode',
  'country_id',
  'country',
  'zone_id',
  'zone_name',
];

/**
 * An order without lines is handed on with an empty list, so that placeOrder can go through it and
 * refuse it instead of throwing.
 */
const orderRoutes = [
  list('address/', (id) => ({ address: shop.customer(id)?.addresses ?? [] })),
  list('country', () => ({ country: countries })),
  list('state/', (country) => ({ country: states[country] ?? [] })),
  script<Record<string, unknown>>('address', (body) => {
    const customer = shop.customer(body['customer_id']);
    // What is being bought travels along and is no part of the address.
    const fields = Object.entries(body).filter(([name]) => addressFields.includes(name));
    // The reply has two shapes, an object with the new id or the bare text "error".
    return customer
      ? { address_id: shop.addAddress(customer, Object.fromEntries(fields)) }
      : 'error';
  }),
  script<OrderRecord>('addorder', (order) =>
    shop.placeOrder({ ...order, product_id: order.product_id ?? [] } as OrderRecord)
      ? 'Order Placed Successfully'
      : 'Your order could not be placed.',
  ),
  list('order/', (id) => ({ MyOrder: shop.customer(id)?.orders ?? [] })),
  script<{ customer_id: string; product_id: string }>(
    'deleteorder',
    ({ customer_id, product_id }) =>
      shop.cancelOrder(shop.customer(customer_id), product_id)
        ? 'Your order has been cancelled.'
        : 'There is no such order.',
  ),
  silent<{ id: string; pid: string }>('cancelorder', ({ id, pid }) => {
    shop.cancelOrder(shop.customer(id), pid);
  }),
  silent<{ id: string; pid: string; reason: string }>('returnorder', ({ id, pid, reason }) => {
    // A missing reason is recorded as an empty text.
    shop.returnOrder(shop.customer(id), pid, text(reason));
  }),
];

type Credentials = Pick<Customer, 'email' | 'password'>;

const customerRoutes = [
  script<Credentials>('login', ({ email, password }) => {
    const customer = shop.customerByEmail(text(email));
    if (!customer || customer.password !== password) return 'Wrong Credentials';
    const { id, firstname, lastname } = customer;
    // The id goes out as a number here. It may come back as number or text, since shop.customer
    // converts it.
    return { customerid: Number(id), customername: `${firstname} ${lastname}` };
  }),
  script<Parameters<Shop['register']>[0]>('register', (body) => {
    const { firstname, lastname, telephone, email, password } = body;
    if (!firstname || !lastname || !telephone || !email || !password)
      return 'Please fill in every field.';
    // Letter case is ignored in this comparison. It must come before register, which does not look
    // for duplicates.
    if (shop.customerByEmail(email)) return 'This email address is already registered.';
    // Only these five fields are passed on, because register copies whatever it is given into the
    // customer; a `proof` in the body would stick.
    shop.register({ firstname, lastname, telephone, email, password });
    return 'Registration successfull';
  }),
  list('customerdetails/', (id) => {
    const customer = shop.customer(id);
    if (!customer) return { customerdetails: [] };
    const { firstname, lastname, email } = customer;
    return { customerdetails: [{ firstname, lastname, email }] };
  }),
  script<{ customer_id: string; password: string; newpassword: string }>(
    'changepassword',
    ({ customer_id, password, newpassword }) => {
      const customer = shop.customer(customer_id);
      if (!customer || customer.password !== password || !isNewPassword(newpassword))
        return 'Your current password is not right.';
      customer.password = newpassword;
      return 'Your password has been changed.';
    },
  ),
  open('GET', 'MobileApp/opencart/api/user/email/', ({ parameter = '', headers }) => {
    const customer = shop.customerByEmail(decodeURIComponent(parameter));
    // Ids start at 57, so 0 cannot be a customer.
    if (!customer) return { json: [{ customer_id: 0 }] };
    const code = randomUUID();
    // Replaces an earlier proof, so the link of an older mail stops working and has to be opened
    // anew.
    customer.proof = { code, isOpened: false };
    console.log(
      `Mail to ${customer.email}: open http://${headers.host}/MobileApp/proof/${customer.id}=${code} to choose a new password.`,
    );
    return { json: [{ customer_id: customer.id }] };
  }),
  open('GET', 'MobileApp/proof/', ({ parameter = '' }) => {
    const [id, code] = divided(parameter);
    const proof = shop.customer(id)?.proof;
    // Without a customer or a proof the left side is undefined, which differs from any code, as
    // that is always text.
    if (proof?.code !== code) return { status: 404, text: 'This link is no longer valid.' };
    proof.isOpened = true;
    return { text: 'Thank you. You can now choose a new password in the app.' };
  }),
  script<{ customer_id: string; password: string }>(
    'forgetpassword',
    ({ customer_id, password }) => {
      const customer = shop.customer(customer_id);
      // The proof must exist and its link must have been opened, both since the last change made
      // this way.
      if (!customer?.proof?.isOpened || !isNewPassword(password))
        return 'Please open the link that we have sent to your email address first.';
      customer.password = password;
      // Uses the proof up, so the next change needs a new mail.
      customer.proof = undefined;
      return 'Your password has been changed.';
    },
  ),
];

/**
 * Both folders share one handler, and the drawing is sent as SVG whatever ending its name has.
 */
const pictureRoutes = ['image/', 'image/cache/cachemob/'].map((path) =>
  open('GET', path, ({ parameter = '' }) => {
    const drawing = picture(decodeURIComponent(parameter));
    return drawing
      ? { bytes: new TextEncoder().encode(drawing), type: 'image/svg+xml' }
      : { status: 404, text: 'No such picture.' };
  }),
);

export const shopRoutes: readonly Route[] = [
  ...catalogueRoutes,
  ...cartRoutes,
  ...orderRoutes,
  ...customerRoutes,
  ...pictureRoutes,
];
