/*
 * Signs a customer in and decides where they go next. The form hands its entries to `login`, which
 * posts them and tells an accepted customer from a refusal; only an accepted one reaches `enter`.
 * That method records the sign-in, waits until the carts are joined and the settlement has run,
 * and then opens the checkout or the shop, depending on the page's parameters. The order matters,
 * because the checkout is given lines from the joined cart.
 */
import { Component, inject, input } from '@angular/core';
import { AsyncStore } from '../../../providers/async-store';
import { LocalStore, STORAGE_REFUSED } from '../../../providers/local-store';
import { Menus } from '../../../providers/menus';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Settlement } from '../../../providers/purchase/settlement';
import { asSent, asText, recordOf, type Reading } from '../../../providers/reading';
import { PROCESSING, Shop } from '../../../providers/shop';
import { FieldForm } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { emailField, passwordField } from '../fields';
import { linesWithin, type SignInParams } from '../purchase';

/**
 * The same reader types the argument of `enter`, so a field added here is available there too.
 */
const signedIn = recordOf({ customerid: asSent, customername: asText });

/** Who is refused gets a bare text in place of a name. */
const answer = (sent: unknown) => ({ ...signedIn(sent), refusal: asText(sent) });

/** Signing in to the shop, by itself or on the way to the checkout. */
@Component({
  selector: 'page-loginshop',
  imports: [IonButton, IonContent, PageHeader, FieldForm],
  template: `
    <page-header title="Login" always-menu />
    <ion-content>
      <div class="column">
        <img class="logo" src="assets/img/logo.png" alt="" />
        <h1>Sign in</h1>
        <field-form submit="Sign In" [fields]="fields" (submitted)="login($event)" />
        <hr />
        <ion-button
          class="register"
          fill="clear"
          (click)="stack.push('RegisterPage', { isOnWay: true })"
        >
          Register
        </ion-button>
        <ion-button expand="block" fill="clear" (click)="stack.push('ForgotshopPage')">
          Forgot Password?
        </ion-button>
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    hr {
      background: var(--line);
    }
    .register {
      display: flex;
      width: fit-content;
      margin-inline-start: auto;
    }
  `,
})
export class LoginShopPage {
  /** "checkout", with what is being bought, when the sign-in interrupts a purchase. */
  readonly params = input<SignInParams>({});

  protected readonly fields = {
    email: emailField('Email'),
    password: passwordField('Password', 'current-password'),
  };
  protected readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly store = inject(LocalStore);
  private readonly asyncStore = inject(AsyncStore);
  private readonly menus = inject(Menus);
  private readonly notices = inject(Notices);
  private readonly settlement = inject(Settlement);

  protected async login(entries: object): Promise<void> {
    // This is asked before anything is sent, so a device that cannot keep the sign-in makes no
    // login request.
    if (!this.store.canKeep()) {
      return this.notices.presentAlert('You cannot sign in here', STORAGE_REFUSED);
    }
    const call = { read: answer, wait: PROCESSING, notices: {} };
    const outcome = await this.shop.post('login', entries, call);
    if (!outcome.ok) return;
    // A bare text such as "Wrong Credentials" carries no `customerid`, so it falls through to the
    // comparison with `refusal`. The text has to match exactly for the toast to appear.
    if (outcome.reply.customerid) await this.enter(outcome.reply);
    else if (outcome.reply.refusal === 'Wrong Credentials')
      this.notices.presentToast('You Entered Wrong Credentials', 5000);
  }

  private async enter({ customerid, customername }: Reading<typeof signedIn>): Promise<void> {
    // The id may have arrived as a number, and `signIn` is given text. This comes first, so that
    // the steps below run for the customer who has just signed in.
    this.shop.signIn(String(customerid), customername);
    // A menu follows the next page that opens, and none does for whoever has gone back.
    if (this.menus.enabled() === 'loggedOutMenuShop') this.menus.enableMenushop(true);
    // The flag is stored as the text "false", not as a boolean, and the sign-in does not wait for
    // it to be written.
    void this.asyncStore.set('hasLoggedOutShop', 'false');
    // `presentLoading` returns the function that ends the notice; it is kept until both waits
    // below are over.
    const endWait = this.notices.presentLoading(PROCESSING);
    // The cart is read further down, so reading it without this wait could hand the checkout a
    // cart that is not yet joined.
    await this.shop.cartsJoined();
    await this.settlement.run();
    endWait();
    const { param1, totall, discountt, codee, cart, checkout } = this.params();
    // With "checkout" this page is replaced, so going back from the checkout does not lead to the
    // login again. Without `param1` the shop is pushed on top. With another value nothing opens,
    // and the customer stays on this page.
    if (param1 === 'checkout') {
      const params = {
        total: totall,
        discount: discountt,
        code: codee,
        cart: linesWithin(this.shop.cart(), cart),
        checkout,
      };
      void this.stack.replace('CheckoutshopPage', params);
    } else if (param1 === undefined) void this.stack.push('ShoppingpagePage');
  }
}
