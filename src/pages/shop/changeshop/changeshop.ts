import { Component } from '@angular/core';
import { person } from 'ionicons/icons';
import { PageHeader } from '../../../ui/page-header';
import { IonContent, IonIcon } from '../../../ui/toolkit';

@Component({
  selector: 'page-changeshop',
  imports: [IonContent, IonIcon, PageHeader],
  template: `
    <page-header title="changeshop" />
    <ion-content class="ion-padding">
      <h2>Hello <ion-icon aria-hidden="true" [icon]="person" /></h2>
    </ion-content>
  `,
})
export class ChangeshopPage {
  protected readonly person = person;
}
