/*
 * Shows a fixed header and a picture note that nothing is here yet; it keeps no state and calls no
 * service.
 */
import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-disclamershop',
  imports: [IonContent, PageHeader, PictureNote],
  template: `
    <page-header title="disclamershop" />
    <ion-content><picture-note text="There is nothing here yet." /></ion-content>
  `,
})
export class DisclamershopPage {}
