/*
 * Joins the shared registration fields to a form and posts what the form emits to `register`. The
 * data goes one way, from the form through `guest` to the shop, and the page keeps no copy of it.
 */
import { Component, inject } from '@angular/core';
import { Shop } from '../../../providers/shop';
import { FieldForm } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { registrationFields } from '../fields';

/** Hands a buyer's details to the shop as they stand; what it answers changes nothing here. */
@Component({
  selector: 'page-guest',
  imports: [IonContent, PageHeader, FieldForm],
  template: `
    <page-header title="guest" />
    <ion-content>
      <field-form
        class="column"
        takesAll
        submit="Register"
        [fields]="fields"
        (submitted)="guest($event)"
      />
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class GuestPage {
  protected readonly fields = registrationFields();
  private readonly shop = inject(Shop);

  protected guest(entries: object): void {
    // The promise is dropped on purpose: nothing here waits for the outcome, so the page stays
    // open and usable while the request runs.
    void this.shop.post('register', entries, {});
  }
}
