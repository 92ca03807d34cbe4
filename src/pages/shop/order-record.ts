/*
 * Turns the details of a checkout into the flat record that the shop server takes. One address
 * fills both the payment and the shipping fields, the order lines go in whole, and the total is
 * worked out from those lines and the discount. The function sends nothing and changes nothing it
 * is given.
 */
import { assumed } from '../../environments/assumptions';
import { environment } from '../../environments/environment';
import type { OrderGoods } from '../../providers/purchase/order-delivery';
import { totalOf, type OrderLine, type ShopAddress } from './purchase';

interface OrderDetails {
  /**
   * The whole list goes out under `product_id`, and the total and `pquantity` are derived from it
   * too.
   */
  readonly lines: readonly OrderLine[];
  readonly discount: number;
  /**
   * Fills both `payment_method` and `shipping_method`, and also selects the payment code: "VPP"
   * gives "cod", and any other value gives the assumed code from the environment.
   */
  readonly payment: string;
  readonly address: ShopAddress;
  /** The id of the address, when it was chosen from the stored ones or entered anew. */
  readonly add?: string | number;
  readonly addd?: string | number;
}

/** The order as the shop server reads it, its spelling included. */
export function orderRecord(
  details: OrderDetails,
  customer_id: string | null,
): OrderGoods['record'] {
  const { lines, discount, payment, address, add, addd } = details;
  const { firstname, lastname } = address;
  // The keys are the server's, so a corrected spelling such as that of `shipping_custome_field`
  // would be a different field. `pquantity` counts lines, not pieces: two lines give 2, however
  // many pieces each one holds. An absent `add` or `addd` leaves its field undefined, and JSON
  // drops such a field.
  return {
    action: 'insert',
    customer_id,
    product_id: lines,
    customer_group_id: 1,
    firstname,
    lastname,
    fax: null,
    custom_field: null,
    payment_firstname: firstname,
    payment_lastname: lastname,
    payment_company: address.company,
    payment_address_1: address.address_1,
    payment_address_2: address.address_2,
    payment_city: address.city,
    payment_postcode: address.postcode,
    payment_country: address.country,
    payment_country_id: address.country_id,
    payment_zone: address.zone_name,
    payment_zone_id: address.zone_id,
    payment_address_format: null,
    payment_custom_field: [[]],
    payment_method: payment,
    payment_code: payment === 'VPP' ? 'cod' : assumed.shop.paymentCode,
    shipping_firstname: firstname,
    shipping_lastname: lastname,
    shipping_country: address.country,
    shipping_company: address.company,
    shipping_address_1: address.address_1,
    shipping_address_2: address.address_2,
    shipping_city: address.city,
    shipping_postcode: address.postcode,
    shipping_country_id: address.country_id,
    shipping_zone: address.zone_name,
    shipping_zone_id: address.zone_id,
    shipping_address_format: null,
    shipping_custome_field: [[]],
    shipping_method: payment,
    shipping_code: 'flat.flat',
    comment: null,
    total: totalOf(lines, discount),
    order_status_id: null,
    affiliate_id: null,
    commission: null,
    marketing_id: null,
    tracking: null,
    language_id: 1,
    currency_id: 4,
    currency_code: 'INR',
    currency_value: 1,
    store_url: environment.shopOrigin,
    store_name: environment.storeName,
    store_id: 0,
    invoice_prefix: 'INV-2018-00',
    invoice_no: 0,
    add_id: add,
    newadd_id: addd,
    pquantity: lines.length,
  };
}
