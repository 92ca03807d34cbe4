import { Component, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { Shop } from '../../../providers/shop';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { formOf, registrationFields, ShopFields } from '../shop-fields';

/** Hands a buyer's details to the shop as they stand; what it answers changes nothing here. */
@Component({
  selector: 'page-guest',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, ShopFields],
  template: `
    <page-header title="guest" />
    <ion-content>
      <form class="column" [formGroup]="sign" (ngSubmit)="guest()">
        <shop-fields [fields]="fields" />
        <ion-button type="submit" expand="block">Register</ion-button>
      </form>
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class GuestPage {
  private readonly byName = registrationFields();
  protected readonly fields = Object.values(this.byName);
  protected readonly sign = formOf(this.byName);
  private readonly shop = inject(Shop);

  protected guest(): void {
    void this.shop.post('register', this.sign.getRawValue(), {});
  }
}
