import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-disclamershop',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="disclamershop" />
    <ion-content />
  `,
})
export class DisclamershopPage {}
