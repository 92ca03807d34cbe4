/*
 * Sells the PDF of one case in a modal and closes with 'success' once it is paid. Two paths lead
 * there: the buyer's tap looks for an earlier purchase and then runs the payment, while an effect
 * watches for payments confirmed in the meantime. Both ask the record of paid PDFs before they
 * report success. A payment left unconfirmed closes the modal without a result and opens the
 * failure page with its id.
 */
import { Component, effect, inject, input, untracked } from '@angular/core';
import { ownSight, ownStack } from '../../../providers/navigation';
import { ownClose } from '../../../providers/overlays';
import { libraryAccount } from '../../../providers/purchase/kept-purchases';
import { PaidPdfs } from '../../../providers/purchase/paid-pdfs';
import { Payments } from '../../../providers/purchase/payments';
import type { PdfGoods } from '../../../providers/purchase/pdf-delivery';
import type { Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';
import { paymentOptions, type Buyer } from '../gateway';
import { OrderSheet, type Amount } from '../order-sheet';

interface PdfCheckoutParams extends Buyer {
  /** The case whose PDF is bought. */
  readonly id: string;
  readonly citation: string;
  /**
   * Names the order throughout: as the checkout in the sheet, as the id of the purchase and in the
   * confirmation form.
   */
  readonly reference_no: string;
  readonly perPdfPrice: Amount;
  readonly totalAmount: number;
}

/** Has the PDF of one case paid; it answers "success" once that is settled. */
@Component({
  selector: 'modal-page',
  imports: [IonContent, OrderSheet, PageHeader, PictureNote],
  template: `
    <page-header title="User Details " />
    <ion-content class="ion-padding">
      @if (data(); as data) {
        <order-sheet
          [checkout]="data.reference_no"
          [buyer]="buyerOf(data)"
          [price]="data.perPdfPrice"
          [total]="data.totalAmount"
          (paid)="checkfurther(data)"
        />
      } @else {
        <picture-note text="A PDF is bought from the judgement itself." />
      }
    </ion-content>
  `,
})
export class UserDetailsModalPage {
  readonly data = input<PdfCheckoutParams>();

  private readonly stack = ownStack();
  private readonly isSeen = ownSight();
  /**
   * The moment the modal was created, not that of the tap; each payment tried from here carries
   * the same one.
   */
  private readonly asOf = Date.now();
  private readonly close = ownClose();
  private readonly payments = inject(Payments);
  private readonly paid = inject(PaidPdfs);

  constructor() {
    // A payment for this case may be confirmed by itself while the buyer waits here.
    effect(() => {
      // Reading `done()` ties the effect to finished payments. The rest runs untracked, so the
      // signals that `handOver` reads, such as `data` and `awaited`, do not start it again.
      if (this.payments.done().size) untracked(() => void this.handOver());
    });
  }

  protected buyerOf({ name, phone, email }: Buyer): readonly Detail[] {
    return [
      ['Name', name],
      ['Phone', phone],
      ['Email', email],
    ];
  }

  protected async checkfurther(data: PdfCheckoutParams): Promise<void> {
    const { id, email, citation, reference_no, totalAmount } = data;
    // Asked before anything is charged, so a PDF that is already paid for is not bought twice.
    if (await this.paid.has(email, id)) return void this.close('success');
    const goods: PdfGoods = { email, id };
    const bought = await this.payments.buy({
      purchase: {
        id: reference_no,
        account: libraryAccount(email),
        kind: 'pdf',
        what: `the PDF of ${citation}`,
        amount: totalAmount,
        goods,
        confirmation: {
          path: 'opi/transaction/pdf_download_price',
          form: { reference_no, email },
        },
      },
      options: paymentOptions(data, totalAmount),
      isSeen: this.isSeen,
      asOf: this.asOf,
    });
    if (!bought) return;
    // An earlier payment may have been for this very case.
    if (await this.paid.has(email, id)) await this.close('success');
    // Only an unconfirmed payment goes further. In any other state the modal stays open, unless
    // the check above has closed it.
    if (bought.state !== 'unconfirmed') return;
    // Closing comes first, so the failure page is not pushed while the modal still stands over the
    // stack.
    await this.close();
    void this.stack.push('FailPage', { paymentId: bought.paymentId });
  }

  private async handOver(): Promise<void> {
    const data = this.data();
    // What is being bought here right now is handed over by whoever buys it.
    if (!data || this.payments.awaited().has(data.reference_no)) return;
    const isPaid = await this.paid.has(data.email, data.id);
    // Sight is asked for only when the PDF is paid, and after that lookup, so the answer is fresh
    // when the modal closes.
    if (isPaid && (await this.isSeen())) await this.close('success');
  }
}
