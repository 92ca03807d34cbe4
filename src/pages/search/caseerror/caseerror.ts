/*
 * Shows a fixed notice below the page header; the class has no state, takes no input and starts no
 * request.
 */
import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';

@Component({
  selector: 'page-caseerror',
  imports: [IonContent, PageHeader, PictureNote],
  template: `
    <page-header title="caseerror" />
    <ion-content><picture-note text="There is nothing here yet." /></ion-content>
  `,
})
export class CaseerrorPage {}
