/*
 * Shows a closable sheet with a searchable choice of ports. The choice lives in a signal that the
 * select both reads and writes, and closing either goes back in the navigation stack or opens the
 * shop.
 */
import { Component, signal } from '@angular/core';
import { close } from 'ionicons/icons';
import { ownStack } from '../../../providers/navigation';
import { SearchableSelect } from '../../../ui/searchable-select';
import {
  IonButton,
  IonButtons,
  IonContent,
  IonHeader,
  IonIcon,
  IonTitle,
  IonToolbar,
} from '../../../ui/toolkit';

/**
 * The template names `name` as a plain string in `textField`, so a renamed property has to be
 * changed there too.
 */
interface Port {
  readonly id: string;
  readonly name: string;
}

@Component({
  selector: 'page-termsshop',
  imports: [
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonIcon,
    IonTitle,
    IonToolbar,
    SearchableSelect,
  ],
  template: `
    <ion-header>
      <ion-toolbar>
        <ion-buttons slot="start">
          <ion-button aria-label="Close" (click)="leave()">
            <ion-icon slot="icon-only" aria-hidden="true" [icon]="close" />
          </ion-button>
        </ion-buttons>
        <ion-title>Modal</ion-title>
      </ion-toolbar>
    </ion-header>
    <ion-content>
      <searchable-select
        label="Port"
        placeholder="Port"
        textField="name"
        [options]="ports"
        [chosen]="port()"
        (chosenChange)="port.set($event)"
      />
    </ion-content>
  `,
})
export class TermsshopPage {
  /**
   * A template reaches only members of its class, so the imported icon is held here.
   */
  protected readonly close = close;
  protected readonly ports: readonly Port[] = [];
  protected readonly port = signal<readonly Port[]>([]);
  private readonly stack = ownStack();

  /** Opened from the menu, nothing lies beneath; the shop does. */
  protected async leave(): Promise<void> {
    // The answer of `pop` has to be awaited: only when it is falsy does the shop become the root.
    if (!(await this.stack.pop())) await this.stack.setRoot('ShoppingpagePage');
  }
}
