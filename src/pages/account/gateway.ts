/*
 * Builds the gateway's options from a buyer and a price in rupees.
 */
import type { PaymentOptions } from '../../device/payment';
import { environment } from '../../environments/environment';

export interface Buyer {
  readonly name: string;
  readonly email: string;
  readonly phone: string;
}

/** Asks the gateway for an amount in rupees. */
export function paymentOptions(
  { name, email, phone }: Buyer,
  rupees: number,
  description = '',
): PaymentOptions {
  // The amount is rounded because 2.3 * 100 gives 229.99999999999997 in floating point, and 230
  // paise are meant.
  return {
    description,
    currency: 'INR',
    key: environment.paymentKeys.library,
    amount: Math.round(rupees * 100),
    name,
    prefill: { email, contact: phone, name },
    theme: { color: '#00695C' },
  };
}
