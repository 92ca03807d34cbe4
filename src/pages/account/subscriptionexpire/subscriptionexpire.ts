/*
 * Shows a header with a fixed title over empty content; it loads nothing and takes no input.
 */
import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-subscriptionexpire',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="subscriptionexpire" />
    <ion-content />
  `,
})
export class SubscriptionexpirePage {}
