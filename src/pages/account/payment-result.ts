/*
 * Draws the end of a payment for the pages that know how it ended. They pass in the words, the
 * animation and the colour, and get one event back when the button is tapped. The view keeps no
 * state and chooses no route, so success and failure can share it.
 */
import { Component, input, output } from '@angular/core';
import { AnimatedLoader } from '../../ui/animated-loader';
import { PageHeader } from '../../ui/page-header';
import { IonButton, IonContent } from '../../ui/toolkit';

/** How a payment ended, and the one way on from there. */
@Component({
  selector: 'payment-result',
  imports: [AnimatedLoader, IonButton, IonContent, PageHeader],
  template: `
    <page-header [title]="title()" />
    <ion-content class="ion-padding">
      <animated-loader once [label]="title()" [src]="animation()" [size]="300" />
      <p role="status" [class]="color()">{{ text() }}</p>
      @if (more()) {
        <p>{{ more() }}</p>
      }
      <ion-button expand="block" [color]="color()" (click)="gone.emit()">{{ button() }}</ion-button>
    </ion-content>
  `,
  styles: `
    animated-loader {
      min-height: 0;
    }
    p,
    ion-button {
      max-width: 440px;
      margin: 0 auto var(--gap);
    }
    ion-button {
      --ion-color-success: #2f7d5b;
      --ion-color-success-contrast: #fff;
      --ion-color-success-shade: #296e50;
      --ion-color-success-tint: #448a6b;
    }
    .success {
      color: light-dark(#1d6b3a, #86d3a0);
    }
    .danger {
      color: var(--ion-color-danger);
    }
    p {
      font-size: 1.0625rem;
      text-align: center;
    }
  `,
})
export class PaymentResult {
  readonly title = input.required<string>();
  readonly animation = input.required<string>();
  readonly text = input.required<string>();
  /**
   * An empty text leaves the second paragraph out.
   */
  readonly more = input('');
  readonly button = input.required<string>();
  /**
   * Used as the Ionic colour of the button and also as the CSS class of the status text, so a
   * further value needs a style rule here too.
   */
  readonly color = input.required<'success' | 'danger'>();
  readonly gone = output();
}
