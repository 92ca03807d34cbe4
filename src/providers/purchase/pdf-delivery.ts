import { inject, Injectable } from '@angular/core';
import type { Delivered, Delivery, KeptPurchase } from './kept-purchases';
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

  async deliver({ goods }: KeptPurchase): Promise<Delivered> {
    const { email, id } = goods as PdfGoods;
    await this.paid.add(email, id);
    return { status: 'done' };
  }
}
