/*
 * Shows the user and the subscriptions from one loaded reply, and leads on to buying, editing,
 * feedback and a new password. Each time the page is about to be entered the reply is loaded
 * again, after purchases have been settled. The user's data and the picture are derived from that
 * reply by signals. Changes made on other pages arrive through the shared profile service and are
 * merged into the reply, so they show without waiting for the server.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { basket, camera, chatbubbles, lockClosed, pencil } from 'ionicons/icons';
import { Camera, type PictureSource } from '../../../device/camera';
import { environment } from '../../../environments/environment';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import { Profile } from '../../../providers/profile';
import { Settlement } from '../../../providers/purchase/settlement';
import { joined } from '../../../providers/text';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent, IonIcon } from '../../../ui/toolkit';
import { ChangePassword } from './change-password';
import { SubscriptionRow } from './subscription-row';

/** Who the user is and what is subscribed to, with all that one can do about either. */
@Component({
  selector: 'page-account',
  imports: [
    AnswerState,
    IonContent,
    IonIcon,
    IonItem,
    IonLabel,
    IonList,
    PageHeader,
    SubscriptionRow,
  ],
  templateUrl: './account.html',
  styleUrl: './account.css',
})
export class AccountPage {
  protected readonly icons = { camera };
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly profiles = inject(Profile);
  private readonly overlays = inject(Overlays);
  private readonly sheets = inject(ActionSheetController);
  private readonly settlement = inject(Settlement);
  private readonly camera = inject(Camera);

  protected readonly joined = joined;
  /**
   * Settlement is awaited before the profile is asked for, so the subscriptions in the reply date
   * from after it.
   */
  protected readonly profile = new Answer(async () => {
    await this.settlement.run();
    return this.profiles.getSubscription();
  });
  protected readonly user = computed(() => this.profile.reply()?.user);
  /**
   * The origin ends in a slash, so with "/" a path "img/a.png" gives "/img/a.png". Before there is
   * a reply, the bare origin remains.
   */
  private readonly profileimage = computed(
    () => environment.origin + (this.user()?.profileimage ?? ''),
  );
  /** A photo just taken shows until the server has another. */
  protected readonly picture = linkedSignal(() => this.profileimage());

  protected readonly actions = [
    {
      title: 'Buy Subscription',
      icon: basket,
      open: () => void this.stack.push('Product'),
    },
    {
      title: 'Change Password',
      icon: lockClosed,
      open: () => void this.overlays.modal(ChangePassword, {}, 'modal-bookmark'),
    },
    { title: 'Feedback', icon: chatbubbles, open: () => void this.stack.push('SupportPage') },
    { title: 'Edit Profile', icon: pencil, open: () => void this.stack.push('Editprofile') },
  ];

  constructor() {
    this.profiles.changed.pipe(takeUntilDestroyed()).subscribe((changed) => {
      // With no reply yet there is nothing to merge into, and undefined stays. Otherwise the
      // changed fields win over the known ones and the rest of the user is kept.
      this.profile.reply.update((known) => known && { user: { ...known.user, ...changed } });
      // What was asked for before does not know of it.
      if (this.profile.loading()) void this.profile.load();
    });
  }

  /**
   * Ionic keeps a page alive beneath those pushed above it, so this hook, unlike the constructor,
   * also runs on the way back.
   */
  protected ionViewWillEnter(): void {
    void this.profile.load();
  }

  protected async selectImage(): Promise<void> {
    const sheet = await this.sheets.create({
      header: 'Select Image source',
      buttons: [
        { text: 'Load from Library', data: 'library' },
        { text: 'Use Camera', data: 'camera' },
        { text: 'Cancel', role: 'cancel' },
      ],
    });
    await sheet.present();
    // Cancel carries no data, so the source is undefined and nothing is taken or sent.
    const { data: source } = await sheet.onDidDismiss<PictureSource | undefined>();
    // A camera that fails or is refused counts as no photo, and the visible picture stays.
    const photo = source && (await this.camera.picture(source).catch(() => undefined));
    if (photo) await this.callApi(`data:image/jpeg;base64,${photo}`);
  }

  private async callApi(file: string): Promise<void> {
    // Set before the upload, so the photo shows at once. The linked signal falls back to the
    // server's picture when that address changes; a reload that brings the same address leaves the
    // photo in place.
    this.picture.set(file);
    await this.server.post('api/admin/appImage', {
      form: { file, fileName: `query_${Date.now()}.jpeg` },
      notices: {},
      quotes: true,
    });
  }
}
