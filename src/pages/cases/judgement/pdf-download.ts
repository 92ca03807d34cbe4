import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { Files } from '../../../device/files';
import { HttpFailure } from '../../../device/http';
import { JsonHttp } from '../../../device/json-http';
import { environment } from '../../../environments/environment';
import type { UserProfile } from '../../../providers/entitlement';
import { LocalStore } from '../../../providers/local-store';
import { MainServer, queryText, SOMETHING_WRONG } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { Session } from '../../../providers/session';

export type ColumnType = 'pdf' | 'twocolumn';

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

const REFUSALS: Readonly<Record<string, string>> = {
  err_pdf_limit: 'Your daily PDF download limit has been reached.',
};

/** A case as a PDF: within the day's quota, or for payment on a free trial. */
@Injectable({ providedIn: 'root' })
export class PdfDownload {
  private readonly server = inject(MainServer);
  private readonly pdfHttp = inject(JsonHttp);
  private readonly files = inject(Files);
  private readonly store = inject(LocalStore);
  private readonly session = inject(Session);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly sheets = inject(ActionSheetController);

  async chooseColumns(citation: string, id: string): Promise<void> {
    const sheet = await this.sheets.create({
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
    const profile = await this.server.get<{ user: UserProfile }>('api/user/profile', {
      wait: true,
      notices: {},
    });
    if (!profile.ok) return;
    const { user } = profile.reply;
    const order = { citation, id, type, user };
    if (user.subscriptions?.[0]?.description === 'Free Trial') await this.offerForPayment(order);
    else await this.downloadpdf(order);
  }

  private async offerForPayment(order: Order): Promise<void> {
    const { id, type, user } = order;
    const useraccess = this.store.get('userDescription') ?? '';
    const price = await this.server.get<Price>('api/case/pdf/download/price', {
      query: Object.entries({ type, id, user: user.email, useraccess }),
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
      name: `${fname} ${lname}`,
      phone: mobile,
      email,
      reference_no: price.postParams.reference_no,
      perPdfPrice: price.perPdfPrice,
      totalAmount: price.totalAmount,
    };
    const answer = await this.overlays.modal('UserDetailsModalPage', { data }, 'modal-bookmark');
    if (answer === 'success') await this.downloadpdf(order);
  }

  private async downloadpdf({ citation, id, type, user }: Order): Promise<void> {
    const endWait = this.notices.presentLoading();
    const { token } = this.session;
    try {
      const query = Object.entries({ id, type, user: user.email, mobileAccess: 1 });
      const bytes = await this.pdfHttp.bytes(
        `${environment.origin}api/case/pdf${queryText(query)}`,
        // This endpoint alone expects the token without quotes.
        { Authorization: `Bearer ${token}` },
      );
      const refusal = refusalIn(bytes);
      if (refusal === undefined) {
        const name = pdfName(citation);
        await this.files.save(name, bytes);
        await this.files.open(name);
      } else if (refusal === environment.solr_code) this.notices.showServerDownAlert();
      else this.notices.presentToast(REFUSALS[refusal] ?? SOMETHING_WRONG);
    } catch (error) {
      const expired = error instanceof HttpFailure && [401, 403].includes(error.status);
      if (!expired) this.notices.presentToast(SOMETHING_WRONG);
      else if (token === this.session.token) this.session.handleSessionExpiry();
    } finally {
      endWait();
    }
  }
}

/** The result code sent in place of a PDF; nothing when the bytes are one. */
function refusalIn(bytes: Uint8Array): string | undefined {
  const text = new TextDecoder().decode(bytes.subarray(0, 1000));
  if (text.startsWith('%PDF')) return undefined;
  return /"err_code"\s*:\s*"(\w+)"/.exec(text)?.[1] ?? '';
}

export function pdfName(citation: string): string {
  // eslint-disable-next-line no-control-regex
  return `${citation.replace(/[/\\:*?"'<>|\u0000-\u001f]/g, '-')}.pdf`;
}
