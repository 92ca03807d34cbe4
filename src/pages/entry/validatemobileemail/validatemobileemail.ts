/*
 * Offers the accounts on record, and for addresses the new one too, then carries the registration
 * on according to the pick. selectandvalidate closes the page first. After that a mobile number
 * leads to the login page, a new address to the registration, and an old address to a check that
 * ends in a login or a new code. These later steps are handed the stack to work on, because their
 * own page has gone by then.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import type { FormParams } from '../../../device/http';
import { MainServer } from '../../../providers/main-server';
import { Navigation, ownSight, ownStack } from '../../../providers/navigation';
import { Notices, SOMETHING_WRONG } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { asFlag, asText, recordOf } from '../../../providers/reading';
import type { Stack } from '../../../providers/stack';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { PictureNote } from '../../../ui/picture-note';
import { codeRefusals } from '../replies';
import { choicesOf, type Choice } from './choices';

/**
 * Shared by verify and register, and both test user_id before they use it.
 */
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
        <ion-button fill="clear" (click)="dismiss()">Cancel</ion-button>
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
  /**
   * The registration as entered so far. register posts it unchanged, and its email entry becomes
   * the new choice in the list.
   */
  readonly formdata = input<FormParams>({});

  protected readonly stack = ownStack();
  /**
   * newEmail is declared further down. That works because a computed signal runs only when it is
   * first read, after the fields have been set.
   */
  protected readonly userdatadetail = computed(() =>
    choicesOf(this.type(), this.user(), this.newEmail()),
  );
  /**
   * A known account or a new address is enough. With neither, the page offers the way to the
   * signup instead of an empty list.
   */
  protected readonly isRegistering = computed(() => this.user().length > 0 || !!this.newEmail());
  protected readonly selection = signal<Choice | undefined>(undefined);

  /**
   * Without the fallback a missing email would become the text "undefined" and pass for an
   * address.
   */
  private readonly newEmail = computed(() => String(this.formdata()['email'] ?? ''));
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly navigation = inject(Navigation);
  /** A second tap finds the page gone. */
  private readonly isSeen = ownSight();
  private readonly overlays = inject(Overlays);

  protected async dismiss(): Promise<void> {
    if (await this.isSeen()) await this.overlays.close();
  }

  protected async selectandvalidate(choice: Choice | undefined): Promise<void> {
    if (!choice) {
      return this.notices.presentAlert('Nothing Selected', 'Select atleast one Category');
    }
    if (!(await this.isSeen())) return;
    // The page is closed from here on, so the steps below use the stack that leave returns and not
    // the page's own.
    const stack = await this.leave();
    // choicesOf builds mobile choices as old ones only, so a new choice further down is an
    // address.
    if (choice.type === 'mobile') {
      await this.signIn(stack, choice.actualdata, 'Email already exist please login to continue');
    } else if (choice.fromresult === 'New') await this.register(stack);
    else await this.verify(stack, choice.actualdata);
  }

  /** Closes the page. One that has gone moves nobody, so what follows is asked for by the page beneath. */
  private async leave(): Promise<Stack> {
    const stack = await this.navigation.active();
    await this.overlays.close('');
    // Read after the close, when this page no longer counts as the top. If nothing lies beneath,
    // the stack is returned as it is.
    const beneath = (await stack.top())?.element;
    return beneath ? stack.askedBy(beneath) : stack;
  }

  private async verify(stack: Stack, email: string): Promise<void> {
    const outcome = await this.server.post('opi/mobile/verification', {
      success: null,
      read: account,
      wait: { content: 'Please wait while we checking that mobile is verified or not' },
      form: { email },
      notices: {},
    });
    if (!outcome.ok) return;
    // A verified account goes to the login, an unverified one with an id gets a new code, and
    // without an id there is nothing to send a code for, so only the toast is left.
    const { mobileverified, user_id } = outcome.reply;
    if (mobileverified)
      await this.signIn(stack, email, 'Login with your registered email and proceed');
    else if (user_id) await this.resendotp(stack, user_id, email);
    else this.notices.presentToast(SOMETHING_WRONG);
  }

  private async register(stack: Stack): Promise<void> {
    const email = this.newEmail();
    const outcome = await this.server.post('opi/user/mobile/register', {
      read: account,
      wait: true,
      form: this.formdata(),
      notices: { MOBILE_UPDATED: null },
    });
    // This code arrives as a failure but is carried on like a success, and its null above gives it
    // no notice text. Other failures end here.
    const updated = !outcome.ok && outcome.failure.code === 'MOBILE_UPDATED';
    if (!outcome.ok && !updated) return;
    // The updated case also brings a reply with the id, which is why it is read without asking for
    // ok. The question mark covers an outcome that has no reply.
    const userid = outcome.reply?.user_id;
    if (!userid) return this.notices.presentToast(SOMETHING_WRONG);
    // Only an updated account has its code asked for again here. Nothing is awaited, so the
    // success page does not wait for the sending.
    if (updated) void this.resendotp(stack, userid, email);
    void stack.setRoot('SuccessfullpagePage');
  }

  /**
   * Both verify and register end up here. The success page is set only if the server accepts the
   * request; a refusal moves nobody and is told with the texts shared with the code page.
   */
  private async resendotp(stack: Stack, userid: string, email: string): Promise<void> {
    const outcome = await this.server.post('opi/user/mobile/resendotp', {
      wait: { content: 'Validating please wait..' },
      form: { id: userid, email },
      notices: codeRefusals,
    });
    if (outcome.ok) void stack.setRoot('SuccessfullpagePage');
  }

  /**
   * The value fills the username field of the login page, so despite its name it can also be the
   * mobile number from a mobile choice. The toast waits until that page has been set.
   */
  private async signIn(stack: Stack, email: string, notice: string): Promise<void> {
    await stack.setRoot('LoginPage', { email });
    this.notices.presentToast(notice);
  }
}
