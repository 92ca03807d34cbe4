import { Injectable } from '@angular/core';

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

export type PaymentResult =
  | { readonly status: 'success'; readonly paymentId: string }
  | { readonly status: 'cancel'; readonly code: number; readonly description: string }
  | { readonly status: 'dismissed' };

type SheetAnswer =
  | { status: 'success'; payment_id: string }
  | { status: 'cancel'; code: number; description: string };

/** The payment checkout. This form shows the development server's sheet over the app. */
@Injectable({ providedIn: 'root' })
export class PaymentCheckout {
  open(options: PaymentOptions): Promise<PaymentResult> {
    const { dialog, frame } = sheet(options);
    return new Promise((resolve) => {
      const finish = (result: PaymentResult) => {
        removeEventListener('message', receive);
        dialog.remove();
        resolve(result);
      };
      const receive = ({ origin, source, data }: MessageEvent<SheetAnswer>) => {
        if (origin !== location.origin || source !== frame.contentWindow) return;
        if (data.status === 'success') finish({ status: 'success', paymentId: data.payment_id });
        if (data.status === 'cancel') {
          const { code, description } = data;
          finish({ status: 'cancel', code, description });
        }
      };
      addEventListener('message', receive);
      dialog.addEventListener('close', () => finish({ status: 'dismissed' }));
      document.body.append(dialog);
      dialog.showModal();
    });
  }
}

function sheet({ name, description, amount }: PaymentOptions) {
  const query = new URLSearchParams({ name, description, amount: (amount / 100).toFixed(2) });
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
  close.onclick = () => dialog.close();
  return { dialog, frame };
}
