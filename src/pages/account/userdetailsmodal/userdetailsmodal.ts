import { Component, inject, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { ownClose } from '../../../providers/overlays';
import { Payments } from '../../../providers/payments';
import type { Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';
import { paymentOptions, type Buyer } from '../gateway';
import { OrderSheet, type Amount } from '../order-sheet';

const TAX_PERCENT = 18;

interface PdfCheckoutParams extends Buyer {
  /** The case whose PDF is bought. */
  readonly id: string;
  readonly reference_no: string;
  readonly perPdfPrice: Amount;
  readonly totalAmount: Amount;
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
          ready
          [buyer]="buyerOf(data)"
          [price]="data.perPdfPrice"
          [taxPercent]="TAX_PERCENT"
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

  protected readonly TAX_PERCENT = TAX_PERCENT;
  private readonly stack = ownStack();
  private readonly close = ownClose();
  private readonly notices = inject(Notices);
  private readonly payments = inject(Payments);

  protected buyerOf({ name, phone, email }: Buyer): readonly Detail[] {
    return [
      ['Name', name],
      ['Phone', phone],
      ['Email', email],
    ];
  }

  protected async checkfurther(data: PdfCheckoutParams): Promise<void> {
    const { id, email, reference_no, totalAmount } = data;
    const end = await this.payments.pay({
      account: `pdf/${email}/${id}`,
      options: paymentOptions(data, totalAmount),
      path: 'opi/transaction/pdf_download_price',
      form: { reference_no, email },
      order: id,
    });
    if (end?.status === 'settled' && !(await this.close('success'))) {
      this.notices.presentToast('Your PDF is paid for. Ask for it again to download it.');
    }
    if (end?.status !== 'refused') return;
    await this.close();
    void this.stack.push('FailPage');
  }
}
