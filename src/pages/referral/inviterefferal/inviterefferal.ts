import { Component, inject } from '@angular/core';
import { mail } from 'ionicons/icons';
import { Share } from '../../../device/share';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf } from '../../../providers/reading';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';

const NO_MAIL =
  "You don't have Email setup installed, unable to share the link, Please try other options.";

/** Invites somebody with the user's own link. */
@Component({
  selector: 'page-inviterefferal',
  imports: [IonButton, IonContent, IonIcon, PageHeader],
  template: `
    <page-header title="Invite Referrals" />
    <ion-content class="ion-padding">
      <ion-button expand="block" (click)="shareviaEmail()">
        Share on Email <ion-icon slot="end" aria-hidden="true" [icon]="mail" />
      </ion-button>
    </ion-content>
  `,
})
export class InviterefferalPage {
  protected readonly mail = mail;
  private readonly server = inject(MainServer);
  private readonly share = inject(Share);
  private readonly notices = inject(Notices);

  protected async shareviaEmail(): Promise<void> {
    const outcome = await this.server.get('api/user/referralLink', {
      read: fieldOf('referral_link', asText),
      query: [['source', 'Email']],
      wait: true,
      notices: {},
      manner: { duration: 6000 },
      quotes: true,
    });
    if (!outcome.ok) return;
    const isOpen = await this.share.byMail({
      subject: 'Mervanto App : Refferal Code',
      body: `${environment.inviterefferalmsg}\n${outcome.reply}`,
    });
    if (!isOpen) this.notices.tell({ text: NO_MAIL, asAlert: true });
  }
}
