import { Component, computed, inject, input, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import type { FormParams } from '../../../device/http';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices, SOMETHING_WRONG } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { asFlag, asText, recordOf } from '../../../providers/reading';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { PictureNote } from '../../../ui/picture-note';
import { codeRefusals } from '../replies';
import { choicesOf, type Choice } from './choices';

const account = recordOf({ user_id: asText, mobileverified: asFlag });

/** Lets a person who registers go on with a number or address that is already on record. */
@Component({
  selector: 'page-validatemobileemail',
  imports: [
    IonButton,
    IonContent,
    IonItem,
    IonRadio,
    IonRadioGroup,
    PageActions,
    PageHeader,
    PictureNote,
  ],
  template: `
    <page-header title="SignUp" />
    <ion-content class="ion-padding">
      @if (isRegistering()) {
        <p>{{ err_code() }}</p>
        <ion-radio-group aria-label="Accounts" (ionChange)="selection.set($event.detail.value)">
          @for (choice of userdatadetail(); track $index) {
            <ion-item>
              <ion-radio labelPlacement="end" justify="start" [value]="choice">
                {{ choice.type === 'email' ? choice.fromresult : '' }} {{ choice.displaydata }}
              </ion-radio>
            </ion-item>
          }
        </ion-radio-group>
      } @else {
        <picture-note text="Nobody is being registered.">
          <ion-button (click)="stack.push('SignupPage')">Create an Account</ion-button>
        </picture-note>
      }
    </ion-content>
    @if (isRegistering()) {
      <page-actions>
        <ion-button fill="clear" (click)="overlays.close()">Cancel</ion-button>
        <ion-button (click)="selectandvalidate(selection())">
          {{ type() === 'mobile' ? 'LOGIN' : 'SIGNUP' }}
        </ion-button>
      </page-actions>
    }
  `,
})
export class ValidatemobileemailPage {
  readonly user = input<readonly string[]>([]);
  readonly type = input<Choice['type']>('email');
  readonly err_code = input('');
  readonly formdata = input<FormParams>({});

  protected readonly stack = ownStack();
  protected readonly userdatadetail = computed(() =>
    choicesOf(this.type(), this.user(), this.newEmail()),
  );
  protected readonly isRegistering = computed(() => this.user().length > 0 || !!this.newEmail());
  protected readonly selection = signal<Choice | undefined>(undefined);

  private readonly newEmail = computed(() => String(this.formdata()['email'] ?? ''));
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  protected readonly overlays = inject(Overlays);

  protected async selectandvalidate(choice: Choice | undefined): Promise<void> {
    if (!choice) {
      return this.notices.presentAlert('Nothing Selected', 'Select atleast one Category');
    }
    await this.overlays.close('');
    if (choice.type === 'mobile') {
      await this.signIn(choice.actualdata, 'Email already exist please login to continue');
    } else if (choice.fromresult === 'New') await this.register();
    else await this.verify(choice.actualdata);
  }

  private async verify(email: string): Promise<void> {
    const outcome = await this.server.post('opi/mobile/verification', {
      success: null,
      read: account,
      wait: { content: 'Please wait while we checking that mobile is verified or not' },
      form: { email },
      notices: {},
    });
    if (!outcome.ok) return;
    const { mobileverified, user_id } = outcome.reply;
    if (mobileverified) await this.signIn(email, 'Login with your registered email and proceed');
    else if (user_id) await this.resendotp(user_id, email);
    else this.notices.presentToast(SOMETHING_WRONG);
  }

  private async register(): Promise<void> {
    const email = this.newEmail();
    const outcome = await this.server.post('opi/user/mobile/register', {
      read: account,
      wait: true,
      form: this.formdata(),
      notices: { MOBILE_UPDATED: null },
    });
    const updated = !outcome.ok && outcome.failure.code === 'MOBILE_UPDATED';
    if (!outcome.ok && !updated) return;
    const userid = outcome.reply?.user_id;
    if (!userid) return this.notices.presentToast(SOMETHING_WRONG);
    if (updated) void this.resendotp(userid, email);
    void this.stack.setRoot('SuccessfullpagePage');
  }

  private async resendotp(userid: string, email: string): Promise<void> {
    const outcome = await this.server.post('opi/user/mobile/resendotp', {
      wait: { content: 'Validating please wait..' },
      form: { id: userid, email },
      notices: codeRefusals,
    });
    if (outcome.ok) void this.stack.setRoot('SuccessfullpagePage');
  }

  private async signIn(email: string, notice: string): Promise<void> {
    await this.stack.setRoot('LoginPage', { email });
    this.notices.presentToast(notice);
  }
}
