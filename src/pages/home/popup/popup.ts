/*
 * Lists the steps of e-filing and opens the service's site in the in-app browser, at the address
 * that the environment gives.
 */
import { Component, inject } from '@angular/core';
import { InAppBrowser } from '../../../device/in-app-browser';
import { environment } from '../../../environments/environment';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';

/** Presents the e-filing service and leads to its site. */
@Component({
  selector: 'page-popup',
  imports: [IonButton, IonContent, PageHeader],
  templateUrl: './popup.html',
  styleUrl: './popup.css',
})
export class Popup {
  private readonly browser = inject(InAppBrowser);

  protected readonly steps = [
    'FILL THE DETAILS',
    'OPERATOR WILL CALL YOU',
    'ALL NECESSARY DETAILS WILL BE SENT TO OUR LOCAL OPERATOR',
    'OUR OPERATOR WILL FILE YOUR CASE',
    'SEND OTH LINK',
    'LINK OF THE PAYMENT WILL BE SENT',
    'MAKE HASSLE FREE PAYMENT',
  ];

  protected open(): void {
    // A rejected opening ends as a console warning and the page stays as it is; without the catch
    // it would surface as an unhandled rejection.
    this.browser.open(environment.efilingSite).catch(console.warn);
  }
}
