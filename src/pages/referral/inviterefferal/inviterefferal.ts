/*
 * Fetches the user's referral link from the server and hands it to a way of sharing. The public
 * methods differ in their target, in the source reported to the server and in the name used in the
 * alert; they all end in `invite`, which makes the request and then runs the sharing callback. The
 * callback's boolean decides whether the user is told that the way is not available.
 */
import { Component, inject } from '@angular/core';
import { mail } from 'ionicons/icons';
import { Share, type ShareTarget } from '../../../device/share';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf } from '../../../providers/reading';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';

const TEXT = environment.inviterefferalmsg;

/** Invites somebody with the user's own link. What has no button is kept for those that know it by name. */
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

  shareviaEmail(): Promise<void> {
    const subject = 'Mervanto App : Refferal Code';
    // The second argument completes the sentence "You don't have ... installed", so it is worded
    // apart from the source `Email`.
    return this.invite('Email', 'Email setup', (link) =>
      this.share.byMail({ subject, body: `${TEXT}\n${link}` }),
    );
  }

  shareviaInstagram(): Promise<void> {
    return this.inviteThrough('instagram', 'Instagram');
  }

  shareviaFacebook(): Promise<void> {
    return this.inviteThrough('facebook', 'Facebook');
  }

  shareviaTwitter(): Promise<void> {
    return this.inviteThrough('twitter', 'Twitter');
  }

  shareviaWhatsapp(): Promise<void> {
    // The third argument replaces the default source, so the server gets `whatsapp` while the
    // alert says `Whatsapp`.
    return this.inviteThrough('whatsapp', 'Whatsapp', 'whatsapp');
  }

  private inviteThrough(target: ShareTarget, name: string, source = name): Promise<void> {
    return this.invite(source, name, (link) => this.share.to(target, TEXT, link));
  }

  /** The server learns which way the link goes, and `share` whether there is one. */
  private async invite(
    source: string,
    program: string,
    share: (link: string) => Promise<boolean>,
  ): Promise<void> {
    // The link is requested anew for each tap, because the source is part of the query.
    const outcome = await this.server.get('api/user/referralLink', {
      read: fieldOf('referral_link', asText),
      query: [['source', source]],
      wait: true,
      notices: {},
      manner: { duration: 6000 },
      quotes: true,
    });
    // `share` runs only with a link in hand. The alert is left for one case: the link came, but
    // the callback answered false.
    if (!outcome.ok || (await share(outcome.reply))) return;
    const text = `You don't have ${program} installed, unable to share the link, Please try other options.`;
    this.notices.tell({ text, asAlert: true });
  }
}
