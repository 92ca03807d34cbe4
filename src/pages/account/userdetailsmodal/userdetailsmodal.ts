import { Component, computed, inject, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import { Payments } from '../../../providers/payments';
import type { Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { paymentOptions, type Buyer } from '../gateway';
import { OrderSheet, taxOn, type Amount } from '../order-sheet';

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
  imports: [IonContent, OrderSheet, PageHeader],
  template: `
    <page-header title="User Details " />
    <ion-content class="ion-padding">
      <order-sheet
        [buyer]="buyer()"
        [price]="data()?.perPdfPrice"
        [tax]="taxamount()"
        [total]="data()?.totalAmount"
        [ready]="!!data()"
        (paid)="checkfurther()"
      />
    </ion-content>
  `,
})
export class UserDetailsModalPage {
  readonly data = input<PdfCheckoutParams>();

  protected readonly buyer = computed((): readonly Detail[] => [
    ['Name', this.data()?.name],
    ['Phone', this.data()?.phone],
    ['Email', this.data()?.email],
  ]);
  protected readonly taxamount = computed(() => {
    const data = this.data();
    return data && taxOn(data.perPdfPrice, TAX_PERCENT);
  });

  private readonly stack = ownStack();
  private readonly overlays = inject(Overlays);
  private readonly payments = inject(Payments);

  protected async checkfurther(): Promise<void> {
    const data = this.data()!;
    const { id, email, reference_no, totalAmount } = data;
    const end = await this.payments.pay({
      account: `pdf/${email}/${id}`,
      options: paymentOptions(data, totalAmount),
      path: 'opi/transaction/pdf_download_price',
      form: { reference_no, email },
      order: id,
    });
    if (end?.status === 'settled') await this.overlays.close('success');
    if (end?.status !== 'refused') return;
    await this.overlays.close();
    void this.stack.push('FailPage');
  }
}
