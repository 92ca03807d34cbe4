import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

export interface PaymentOptions {
  readonly description: string;
  readonly image?: string;
  readonly currency: 'INR';
  /** The merchant's key id. */
  readonly key: string;
  /** In paise. */
  readonly amount: number;
  readonly securehash?: string;
  readonly name: string;
  readonly prefill: { readonly email: string; readonly contact: string; readonly name: string };
  readonly theme: { readonly color: string };
}

/** What became of an attempt to pay. */
export type PaymentResult =
  | { readonly status: 'success'; readonly paymentId: string }
  /** Certainly nothing was taken: the gateway or the bank refused, or the user went away before paying. */
  | { readonly status: 'cancel'; readonly code: number; readonly description: string }
  | { readonly status: 'dismissed' }
  /** Money may have been taken; `find` tells later. The gateway may have said something all the same. */
  | { readonly status: 'unknown'; readonly code?: number; readonly description?: string };

/** How long the gateway may take to tell of an attempt, in milliseconds. */
const FIND_TIME = 20_000;

type SheetAnswer =
  | { status: 'paying' }
  | { status: 'success'; payment_id: string }
  | { status: 'cancel'; code: number; description: string };

/**
 * The payment gateway; this form shows the development server's sheet over the app. That nobody pays
 * twice or for nothing rests on what it promises, and so must any gateway that takes its place:
 * - `open` ends when the sheet has gone, and says "dismissed" or "cancel" only while no money can have
 *   been taken. From the moment in which it may have been, closing or cancelling is "unknown".
 * - `find` tells by the attempt's name what became of it, also after a restart of the app, and as often
 *   as it is asked. As long as that may still change or cannot be learned, it is "unknown". It always
 *   answers, since every other purchase of the same buyer waits for it.
 */
@Injectable({ providedIn: 'root' })
export class PaymentCheckout {
  /** An installed app has no development server to show it a sheet. */
  readonly isAvailable = !Capacitor.isNativePlatform();

  open(options: PaymentOptions, attempt: string): Promise<PaymentResult> {
    const { dialog, frame } = sheet(options, attempt);
    let mayHavePaid = false;
    return new Promise((resolve) => {
      const finish = (result: PaymentResult) => {
        removeEventListener('message', receive);
        dialog.remove();
        resolve(result);
      };
      const receive = ({ origin, source, data }: MessageEvent<SheetAnswer>) => {
        if (origin !== location.origin || source !== frame.contentWindow) return;
        if (data.status === 'paying') mayHavePaid = true;
        if (data.status === 'success') finish({ status: 'success', paymentId: data.payment_id });
        if (data.status === 'cancel') {
          const { code, description } = data;
          finish({ status: mayHavePaid ? 'unknown' : 'cancel', code, description });
        }
      };
      addEventListener('message', receive);
      dialog.addEventListener('close', () =>
        finish({ status: mayHavePaid ? 'unknown' : 'dismissed' }),
      );
      document.body.append(dialog);
      dialog.showModal();
    });
  }

  async find(attempt: string): Promise<PaymentResult> {
    try {
      const signal = AbortSignal.timeout(FIND_TIME);
      const response = await fetch('/dev/payments/find', { method: 'POST', body: attempt, signal });
      if (!response.ok) return { status: 'unknown' };
      const { payment_id: paymentId } = (await response.json()) as { payment_id?: string };
      return paymentId ? { status: 'success', paymentId } : { status: 'dismissed' };
    } catch {
      return { status: 'unknown' };
    }
  }
}

function sheet({ name, description, amount }: PaymentOptions, attempt: string) {
  const rupees = (amount / 100).toFixed(2);
  const query = new URLSearchParams({ name, description, amount: rupees, attempt });
  const frame = document.createElement('iframe');
  frame.title = 'Payment';
  frame.src = `/dev/checkout?${query}`;
  frame.style.cssText = 'width: 100%; height: 100%; border: 0';

  // The way out when the sheet does not load.
  const close = document.createElement('button');
  close.textContent = '✕';
  close.ariaLabel = 'Close';
  close.style.cssText =
    'position: absolute; inset: env(safe-area-inset-top) 0 auto auto; width: 48px; height: 48px; border: 0; background: none; color: inherit; font-size: 20px';

  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'width: 100%; height: 100%; max-width: none; max-height: none; padding: 0; border: 0; overflow: hidden; color-scheme: light dark';
  dialog.append(close, frame);
  // Escape closes this alone, not what lies beneath.
  dialog.addEventListener('keydown', (event) => event.stopPropagation());
  close.onclick = () => dialog.close();
  return { dialog, frame };
}
