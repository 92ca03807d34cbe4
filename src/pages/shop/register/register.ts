import { Component, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ownStack } from '../../../providers/navigation';
import { Shop } from '../../../providers/shop';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { formOf, registrationFields, ShopFields } from '../shop-fields';

/** Opens an account with the shop. */
@Component({
  selector: 'page-register',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, ShopFields],
  template: `
    <page-header title="Register" />
    <ion-content>
      <div class="column">
        <img class="logo" src="assets/img/logo.png" alt="" />
        <h1>Register</h1>
        <form [formGroup]="sign" (ngSubmit)="register()">
          <shop-fields [fields]="fields" />
          <ion-button type="submit" expand="block" [disabled]="sign.invalid">Register</ion-button>
        </form>
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class RegisterPage {
  private readonly byName = registrationFields();
  protected readonly fields = Object.values(this.byName);
  protected readonly sign = formOf(this.byName);
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);

  protected async register(): Promise<void> {
    const outcome = await this.shop.post('register', this.sign.getRawValue());
    if (!outcome.ok) return;
    if (outcome.reply === 'Registration successfull') void this.stack.push('LoginShopPage');
    else this.shop.tell(String(outcome.reply));
  }
}
