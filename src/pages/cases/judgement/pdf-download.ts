import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { Files } from '../../../device/files';
import type { UserProfile } from '../../../providers/entitlement';
import { LocalStore } from '../../../providers/local-store';
import { MainServer } from '../../../providers/main-server';
import { Notices, SOMETHING_WRONG } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { Profile } from '../../../providers/profile';

type ColumnType = 'pdf' | 'twocolumn';

interface Price {
  readonly perPdfPrice: string;
  readonly totalAmount: string;
  readonly postParams: { readonly reference_no: string };
}

interface Order {
  readonly citation: string;
  readonly id: string;
  readonly type: ColumnType;
  readonly user: UserProfile;
}

/** A case as a PDF: within the day's quota, or for payment on a free trial. */
@Injectable({ providedIn: 'root' })
export class PdfDownload {
  private readonly server = inject(MainServer);
  private readonly profile = inject(Profile);
  private readonly files = inject(Files);
  private readonly store = inject(LocalStore);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly sheets = inject(ActionSheetController);

  async chooseColumns(citation: string, id: string): Promise<void> {
    const sheet = await this.sheets.create({
      htmlAttributes: { 'aria-label': 'Download PDF' },
      buttons: [
        { text: 'One Column', data: 'pdf' },
        { text: 'Two Column', data: 'twocolumn' },
        { text: 'Cancel', role: 'cancel' },
      ],
    });
    await sheet.present();
    const { data: type } = await sheet.onDidDismiss<ColumnType | undefined>();
    if (type) await this.createPdf(citation, id, type);
  }

  async createPdf(citation: string, id: string, type: ColumnType): Promise<void> {
    const profile = await this.profile.getSubscription({ wait: true, notices: {} });
    if (!profile.ok) return;
    await this.downloadpdf({ citation, id, type, user: profile.reply.user });
  }

  private async offerForPayment(order: Order): Promise<void> {
    const { id, type, user } = order;
    const useraccess = this.store.get('userDescription') ?? '';
    const price = await this.server.get<Price>('api/case/pdf/download/price', {
      query: Object.entries({ type, id, user: user.email, useraccess }),
      needs: ['totalAmount', 'perPdfPrice', 'postParams.reference_no'],
      wait: true,
      notices: {},
    });
    if (!price.ok) return;
    await this.notices.presentAlert(
      'Download PDF',
      `Price of this PDF: Rs. ${price.reply.totalAmount}`,
      [
        { text: 'Cancel', role: 'cancel' },
        { text: 'proceed', handler: () => void this.pay(order, price.reply) },
      ],
    );
  }

  private async pay(order: Order, price: Price): Promise<void> {
    const { fname, lname, mobile, email } = order.user;
    const data = {
      id: order.id,
      name: `${fname} ${lname}`,
      phone: mobile,
      email,
      reference_no: price.postParams.reference_no,
      perPdfPrice: price.perPdfPrice,
      totalAmount: price.totalAmount,
    };
    const answer = await this.overlays.modal('UserDetailsModalPage', { data });
    if (answer === 'success') await this.downloadpdf(order);
  }

  /** Asked for first, so that nobody is offered again what is already paid for. */
  private async downloadpdf(order: Order): Promise<void> {
    const { citation, id, type, user } = order;
    const pdf = await this.server.pdf('api/case/pdf', {
      query: Object.entries({ id, type, user: user.email, mobileAccess: 1 }),
      wait: true,
      notices: {
        err_pdf_limit: 'Your daily PDF download limit has been reached.',
        err_payment_due: null,
      },
    });
    if (!pdf.ok) {
      if (pdf.failure.code === 'err_payment_due') await this.offerForPayment(order);
      return;
    }
    const name = pdfName(citation);
    try {
      await this.files.save(name, pdf.reply);
      await this.files.open(name);
    } catch {
      this.notices.presentToast(SOMETHING_WRONG);
    }
  }
}

function pdfName(citation: string): string {
  // eslint-disable-next-line no-control-regex
  return `${citation.replace(/[/\\:*?"'<>|\u0000-\u001f]/g, '-')}.pdf`;
}
