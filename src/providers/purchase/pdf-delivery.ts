import { inject, Injectable } from '@angular/core';
import type { Delivery, KeptPurchase } from './kept-purchases';
import { PaidPdfs } from './paid-pdfs';

export interface PdfGoods {
  readonly email: string;
  /** Of the case. */
  readonly id: string;
}

/** From then on the case's PDF is downloaded without a price. */
@Injectable({ providedIn: 'root' })
export class PdfDelivery implements Delivery {
  private readonly paid = inject(PaidPdfs);

  /** What a full device does not keep is delivered again. */
  async deliver(purchase: KeptPurchase): Promise<KeptPurchase> {
    const { email, id } = purchase.goods as PdfGoods;
    return (await this.paid.add(email, id)) ? { ...purchase, state: 'done' } : purchase;
  }
}
