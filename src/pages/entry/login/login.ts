/*
 * Signs a reader in with an address, a password and the choice to be remembered. onLogin checks
 * the fields, openSession trades them for a token, and enter loads the profile and decides between
 * the verification page and the tabs. These steps share the attempt counter, by which a sign-in
 * can tell that a newer one, or leaving the page, has overtaken it. The token is stored before the
 * profile is asked for, and a sign-in that cannot be finished takes its own token out again.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { Vibration } from '../../../device/vibration';
import { AsyncStore } from '../../../providers/async-store';
import { encryptedPassword } from '../../../providers/encrypted-password';
import { Entitlement } from '../../../providers/entitlement';
import { LocalStore, STORAGE_REFUSED } from '../../../providers/local-store';
import { MainServer } from '../../../providers/main-server';
import { Menus } from '../../../providers/menus';
import { Navigation, ownStack } from '../../../providers/navigation';
import { long, Notices } from '../../../providers/notices';
import { Profile } from '../../../providers/profile';
import { Settlement } from '../../../providers/purchase/settlement';
import { asText, fieldOf, needed } from '../../../providers/reading';
import { UserData } from '../../../providers/user-data';
import { required, textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { EntrySheet } from '../entry-sheet';
import { LapsedReader } from '../lapsed-reader';
import { AfterSignIn } from './after-sign-in';

/** Whoever has lost the page for the code gets there again only by way of the registration. */
const UNVERIFIED =
  'Your Mobile number and email is still un-verified. Sign up again with the same address for a new code.';

@Component({
  selector: 'page-user',
  imports: [
    EntrySheet,
    IonButton,
    IonCheckbox,
    IonContent,
    PageHeader,
    ReactiveFormsModule,
    TextField,
  ],
  templateUrl: './login.html',
  styleUrl: './login.css',
})
export class LoginPage implements OnInit {
  readonly email = input('');

  protected readonly login = new FormGroup({
    username: textControl(),
    password: textControl(),
    remeberme: new FormControl(false, { nonNullable: true }),
  });

  private readonly stack = ownStack();
  private readonly navigation = inject(Navigation);
  private readonly server = inject(MainServer);
  private readonly profile = inject(Profile);
  private readonly entitlement = inject(Entitlement);
  private readonly userData = inject(UserData);
  private readonly menus = inject(Menus);
  private readonly localStore = inject(LocalStore);
  private readonly store = inject(AsyncStore);
  private readonly notices = inject(Notices);
  private readonly vibration = inject(Vibration);
  private readonly settlement = inject(Settlement);
  private readonly afterSignIn = inject(AfterSignIn);
  private readonly lapsed = inject(LapsedReader);
  /** Counts the sign-ins asked for: only the last one counts, and only while the page shows. */
  private attempt = 0;

  /**
   * Inputs have their values by the time this hook runs, which they do not have yet in the
   * constructor.
   */
  ngOnInit(): void {
    this.login.patchValue({ username: this.email() });
    void this.recallUser();
  }

  /** Back from what a sign-in has led to, it is still the session of that reader. */
  protected ionViewWillEnter(): void {
    // The counter is still 0 on the first entry. Leaving raises it too, so a return to the page
    // gets here even if no sign-in was asked for.
    if (this.attempt) void this.lapsed.forget();
  }

  protected ionViewWillLeave(): void {
    // A sign-in still under way now counts as overtaken, so enter does not pull the user over to
    // the tabs from wherever they have gone.
    this.attempt++;
  }

  protected async onLogin(): Promise<void> {
    this.vibration.vibrate(50);
    const { username, password, remeberme } = this.login.controls;
    // The first field that fails ends the check, so with both empty only the username is marked,
    // and the password is asked for on the next try.
    if (!demand(username) || !demand(password)) return;
    if (!this.localStore.canKeep()) {
      return this.notices.presentAlert('You cannot sign in here', STORAGE_REFUSED);
    }
    const email = username.value.trim();
    // Neither write is awaited, and both start before the server has answered, so the choice is
    // kept even if the sign-in is refused. Without the tick, an address kept earlier is removed.
    void this.store.set('remember', remeberme.value);
    void (remeberme.value
      ? this.store.set('usernameinfo', email)
      : this.store.remove('usernameinfo'));
    // Each run holds its own number. If the first holds 1 and a second one starts, the field
    // becomes 2 and isOvertaken turns true for the first.
    const attempt = ++this.attempt;
    const isOvertaken = () => attempt !== this.attempt;
    const endWait = this.notices.presentLoading({
      spinner: 'bubbles',
      enableBackdropDismiss: false,
    });
    try {
      const token = await this.openSession(email, password.value, isOvertaken);
      if (token) await this.enter(email, token, isOvertaken);
    } finally {
      // Runs after success, refusal and exception alike, so the loading display cannot outlive the
      // sign-in.
      endWait();
    }
  }

  protected forgotpassword(): void {
    void this.stack.push('Forgot');
  }

  protected onSignup(): void {
    void this.stack.push('SignupPage');
  }

  private async recallUser(): Promise<void> {
    const keys = ['usernameinfo', 'remember'];
    // Promise.all answers in the order of the keys, so the names on the left must follow the order
    // of the list above.
    const [username, remembered] = await Promise.all(keys.map((key) => this.store.get(key)));
    // The store answers later, when the user may already be typing. Typing makes the form dirty
    // and patchValue does not, so only what the user has entered holds this back.
    if (remembered !== true || typeof username !== 'string' || this.login.dirty) return;
    this.login.patchValue({ username, remeberme: true });
  }

  /**
   * Resolves to the token, or to undefined after a refusal. In that case the earlier session stays
   * as it was, since nothing is logged out or wiped until the server has accepted the new one.
   */
  private async openSession(
    email: string,
    password: string,
    isOvertaken: () => boolean,
  ): Promise<string | undefined> {
    const outcome = await this.server.post('opi/mlogin', {
      success: 'SUCCESS',
      read: fieldOf('token', needed(asText)),
      isOvertaken,
      form: { email, password: await encryptedPassword(password), isMobileUser: 'true' },
      notices: {
        err_wrong_creds: 'Incorrect Password',
        err_auth_001: 'Incorrect Username',
        err_portal_not_allowed: long('Sorry, you are not allowed to access this Application'),
        err_usr_005: long(UNVERIFIED),
      },
      quotes: true,
    });
    if (!outcome.ok) return undefined;
    // The earlier account is signed out, whatever becomes of this one.
    if (this.menus.isReader) this.userData.logout();
    // The wipe has to come before the new token is written, or it would take that token along.
    this.localStore.wipe();
    this.localStore.set('auth_token', outcome.reply);
    return outcome.reply;
  }

  /** Without a profile nobody knows what the user may read, so the new session is given up. */
  private async enter(email: string, token: string, isOvertaken: () => boolean): Promise<void> {
    const outcome = await this.profile.getSubscription({ notices: {}, isOvertaken });
    if (!outcome.ok) return this.giveUp(token);
    let mayRead = this.entitlement.keepProfile(outcome.reply.user, new Date());
    // A purchase settled just now may change what the profile says, so it is read a second time.
    // If that fails, the answer from the first reading stands.
    if (await this.settlement.hasCompleted()) {
      const renewed = await this.profile.getSubscription({ isOvertaken });
      if (renewed.ok) mayRead = this.entitlement.keepProfile(renewed.reply.user, new Date());
    }
    // The last look at the counter: beyond this point the user is moved on.
    if (isOvertaken()) return this.giveUp(token);
    if (!mayRead) {
      await this.stack.push('Verifyuser');
      return;
    }
    void this.store.set('hasLoggedOut', 'false');
    this.userData.login(email);
    await this.navigation.root.setRoot('TabsPage');
    this.afterSignIn.tell();
  }

  /**
   * Wipes only if the store still holds the token of this sign-in. With "A" passed in and "B"
   * stored, nothing happens.
   */
  private giveUp(token: string): void {
    // A later sign-in may have put its own session there.
    if (this.localStore.get('auth_token') === token) this.localStore.wipe();
  }
}

/** A field is asked for only once the user has tried to go on without it. */
function demand(control: FormControl<string>): boolean {
  // Setting a validator does not judge the current value, so the validity has to be worked out
  // again before it is read below.
  control.setValidators(required);
  control.updateValueAndValidity();
  control.markAsTouched();
  return control.valid;
}
