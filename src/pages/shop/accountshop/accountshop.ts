import { Component, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Menus } from '../../../providers/menus';
import { ownStack } from '../../../providers/navigation';
import { STANDARD_WAIT } from '../../../providers/notices';
import { asText, recordOf } from '../../../providers/reading';
import { Session } from '../../../providers/session';
import { segment, Shop } from '../../../providers/shop';
import { ShopSignOut } from '../../../providers/shop-sign-out';
import { ConnectionPane } from '../../../ui/connection-pane';
import { DetailsTable } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { asker } from '../asker';
import { NothingHere } from '../nothing-here';
import { loadOnVisits } from '../visits';

const details = recordOf({ firstname: asText, lastname: asText, email: asText });

/** The shop customer's account. */
@Component({
  selector: 'page-account',
  imports: [ConnectionPane, DetailsTable, IonButton, IonContent, NothingHere, PageHeader],
  template: `
    <page-header title="Account" />
    <ion-content>
      <connection-pane [failure]="details.failure()" (again)="load()" />
      @for (customer of details.reply(); track $index) {
        <div class="column">
          <h2 class="section-title">YOUR DETAILS</h2>
          <details-table
            [rows]="[
              ['Name', customer.firstname + ' ' + customer.lastname],
              ['Email', customer.email],
            ]"
          />
          <ion-button expand="block" fill="outline" (click)="changePassword()">
            Change Password
          </ion-button>
          <ion-button
            expand="block"
            fill="outline"
            (click)="stack.push(isReader ? 'SupportPage' : 'Contact')"
          >
            Feedback
          </ion-button>
          @if (isReader) {
            <ion-button expand="block" fill="outline" (click)="stack.push('Editprofile')">
              Edit Profile
            </ion-button>
          }
          <ion-button expand="block" fill="outline" (click)="logout()">Logout</ion-button>
        </div>
      } @empty {
        @if (details.reply()) {
          <nothing-here own text="The shop does not know this account." />
        }
      }
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class AccountShopPage {
  protected readonly stack = ownStack();
  /** Feedback and profile belong to the library, which knows not every customer. */
  protected readonly isReader = inject(Menus).isReader;
  private readonly shop = inject(Shop);
  private readonly session = inject(Session);
  private readonly signOut = inject(ShopSignOut);
  private readonly ask = asker();

  protected readonly details = new Answer(() =>
    this.shop.list('customerdetails', {
      path: `customerdetails/${segment(this.shop.customer.customer_id)}`,
      read: details,
      wait: true,
    }),
  );

  constructor() {
    loadOnVisits(this.details, () => this.load());
  }

  protected async load(): Promise<void> {
    const outcome = await this.details.load();
    const status = outcome?.ok === false ? outcome.failure.status : undefined;
    if (status === 401 || status === 403) this.session.handleSessionExpiry();
  }

  protected async changePassword(): Promise<void> {
    const entries = await this.ask({
      header: 'Change Password',
      type: 'password',
      fields: {
        currentpassword: 'Current Password',
        newpassword: 'New Password',
        retypepassword: 'Retype Password',
      },
      submit: 'Update',
      check: (typed) => {
        if (Object.values(typed).includes('')) return 'Field should not be Blank';
        return typed.newpassword === typed.retypepassword ? '' : 'Passwor Missmatch';
      },
    });
    if (!entries) return;
    const { customer_id } = this.shop.customer;
    const { currentpassword: password, newpassword } = entries;
    const body = { customer_id, password, newpassword };
    const outcome = await this.shop.post('changepassword', body, {
      wait: STANDARD_WAIT,
      notices: {},
    });
    if (outcome.ok) this.shop.tell(outcome.reply, 5000);
  }

  protected logout(): void {
    this.signOut.run();
    this.shop.tell('Logout successfully');
  }
}
