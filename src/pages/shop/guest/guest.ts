import { Component, inject } from '@angular/core';
import { Shop } from '../../../providers/shop';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { registrationFields, ShopForm } from '../shop-form';

/** Hands a buyer's details to the shop as they stand; what it answers changes nothing here. */
@Component({
  selector: 'page-guest',
  imports: [IonContent, PageHeader, ShopForm],
  template: `
    <page-header title="guest" />
    <ion-content>
      <shop-form class="column" open submit="Register" [fields]="fields" (sent)="guest($event)" />
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class GuestPage {
  protected readonly fields = registrationFields();
  private readonly shop = inject(Shop);

  protected guest(entries: object): void {
    void this.shop.post('register', entries, {});
  }
}
