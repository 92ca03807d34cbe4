/*
 * Decides whether a case is downloaded as a PDF at once or first offered for a price, and carries
 * out either. The column choice leads to createPdf, which loads the profile and, for a trial
 * reader, runs the settlement and looks for an earlier purchase. An unpaid case goes through
 * price, alert and payment form, and both ways end in the same download. The caller's isSeen is
 * asked after the long waits, so that leaving the case ends the matter.
 */
import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { FREE_TRIAL, type UserProfile } from '../../../providers/entitlement';
import { LocalStore } from '../../../providers/local-store';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { PdfFiles } from '../../../providers/pdf-files';
import { Profile } from '../../../providers/profile';
import { PaidPdfs } from '../../../providers/purchase/paid-pdfs';
import { Settlement } from '../../../providers/purchase/settlement';
import { asPrice, asText, needed, recordOf, type Reading } from '../../../providers/reading';

type ColumnType = 'pdf' | 'twocolumn';

/**
 * The total is read as a number, '1,180.00' giving 1180, while the price per PDF and the reference
 * stay texts; pay hands them on in these forms.
 */
const price = recordOf({
  perPdfPrice: needed(asText),
  totalAmount: asPrice,
  postParams: recordOf({ reference_no: needed(asText) }),
});
type Price = Reading<typeof price>;

/** Tells whether the reader still has the case before them. */
type Sight = () => Promise<boolean>;

/**
 * All that one download needs on its way through the steps. Callers give everything but the user,
 * which createPdf adds from the profile.
 */
interface Order {
  readonly citation: string;
  readonly id: string;
  readonly type: ColumnType;
  readonly user: UserProfile;
  readonly isSeen: Sight;
}

/** A case as a PDF: within the day's quota, or for payment on a free trial. */
@Injectable({ providedIn: 'root' })
export class PdfDownload {
  private readonly server = inject(MainServer);
  private readonly profile = inject(Profile);
  private readonly files = inject(PdfFiles);
  private readonly store = inject(LocalStore);
  private readonly paid = inject(PaidPdfs);
  private readonly settlement = inject(Settlement);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly sheets = inject(ActionSheetController);

  async chooseColumns(citation: string, id: string, isSeen: Sight): Promise<void> {
    const sheet = await this.sheets.create({
      htmlAttributes: { 'aria-label': 'Download PDF' },
      buttons: [
        { text: 'One Column', data: 'pdf' },
        { text: 'Two Column', data: 'twocolumn' },
        { text: 'Cancel', role: 'cancel' },
      ],
    });
    await sheet.present();
    // Cancel carries no data, nor does a tap beside the sheet, so only a column button leads on.
    const { data: type } = await sheet.onDidDismiss<ColumnType | undefined>();
    if (type) await this.createPdf({ citation, id, type, isSeen });
  }

  async createPdf(wanted: Omit<Order, 'user'>): Promise<void> {
    const { id, isSeen } = wanted;
    const profile = await this.profile.getSubscription({ wait: true, notices: {} });
    if (!profile.ok) return;
    const { user } = profile.reply;
    const order = { ...wanted, user };
    // Only the first subscription counts. With an empty list the comparison is with undefined, and
    // the reader is not treated as on trial.
    const isOnTrial = user.subscriptions.at(0)?.description === FREE_TRIAL;
    // Comes before the look at the purchases, so that whatever the settlement records is already
    // counted there.
    if (isOnTrial) await this.settlement.run();
    const isForSale = isOnTrial && !(await this.paid.has(user.email, id));
    // A download counts towards the day's quota.
    if (!(await isSeen())) return;
    if (isForSale) await this.offerForPayment(order);
    else await this.downloadpdf(order);
  }

  private async offerForPayment(order: Order): Promise<void> {
    const { id, type, user, isSeen } = order;
    const useraccess = this.store.get('userDescription') ?? '';
    const offer = await this.server.get('api/case/pdf/download/price', {
      query: Object.entries({ type, id, user: user.email, useraccess }),
      read: price,
      wait: true,
      notices: {},
    });
    // The reader may have left while the price was loading; an alert would then appear over some
    // other page.
    if (!offer.ok || !(await isSeen())) return;
    // The handler does not hand on the promise of the payment, so createPdf can resolve while the
    // payment is still going on.
    await this.notices.presentAlert(
      'Download PDF',
      `Price of this PDF: Rs. ${offer.reply.totalAmount}`,
      [
        { text: 'Cancel', role: 'cancel' },
        { text: 'proceed', handler: () => void this.pay(order, offer.reply) },
      ],
    );
  }

  /**
   * Within this method price is the server's reply and hides the reader of the same name above.
   */
  private async pay(order: Order, price: Price): Promise<void> {
    const { fname, lname, mobile, email } = order.user;
    const data = {
      id: order.id,
      citation: order.citation,
      name: `${fname} ${lname}`,
      phone: mobile,
      email,
      reference_no: price.postParams.reference_no,
      perPdfPrice: price.perPdfPrice,
      totalAmount: price.totalAmount,
    };
    const answer = await this.overlays.modal('UserDetailsModalPage', { data });
    // Any other answer ends the order, also the undefined of a form closed without paying.
    if (answer !== 'success') return;
    // A paid order is fetched without asking isSeen again, even if the reader has moved on
    // meanwhile.
    await this.downloadpdf(order);
  }

  private async downloadpdf(order: Order): Promise<void> {
    const { citation, id, type, user } = order;
    const pdf = await this.server.pdf('api/case/pdf', {
      query: Object.entries({ id, type, user: user.email, mobileAccess: 1 }),
      wait: true,
      notices: {},
    });
    if (!pdf.ok) return;
    await this.files.open(pdfName(citation), pdf.reply);
  }
}

/**
 * Characters with a meaning in paths, quotes and control characters each become a hyphen: 'A/B: 1'
 * gives 'A-B- 1.pdf'.
 */
function pdfName(citation: string): string {
  // eslint-disable-next-line no-control-regex
  return `${citation.replace(/[/\\:*?"'<>|\u0000-\u001f]/g, '-')}.pdf`;
}
