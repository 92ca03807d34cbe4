import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-caseerror',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="caseerror" />
    <ion-content />
  `,
})
export class CaseerrorPage {}
