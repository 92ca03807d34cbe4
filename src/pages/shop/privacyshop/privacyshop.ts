/*
 * Shows a titled header over an empty content area, with no state and no calls.
 */
import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-privacyshop',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="privacyshop" />
    <ion-content />
  `,
})
export class PrivacyshopPage {}
