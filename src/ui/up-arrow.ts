/*
 * Draws a floating button that, when tapped, scrolls the content around it to its top. It finds
 * that content by walking up from its own element at the time of the tap, so it needs no reference
 * from the page but must stand inside an `ion-content`.
 */
import { booleanAttribute, Component, ElementRef, inject, input } from '@angular/core';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { arrowUp } from 'ionicons/icons';
import { Vibration } from '../device/vibration';
import { IonIcon } from './toolkit';

/** The floating button that brings a long list or text back to its top; its content's `hide-fab` shows it. */
@Component({
  selector: 'up-arrow',
  imports: [IonFabButton, IonIcon],
  template: `
    <ion-fab-button aria-label="Back to top" (click)="scrollToTop()">
      <ion-icon [icon]="icons.arrowUp" aria-hidden="true" />
    </ion-fab-button>
  `,
  host: { class: 'fab' },
  styles: `
    /* It takes no room of its own and stays in sight while the text above it is read. */
    :host {
      display: block;
      position: sticky;
      bottom: calc(16px + var(--ion-safe-area-bottom, 0px));
      z-index: 10;
      height: 0;
      visibility: hidden;
      transform: translateY(70px) scale(0.1);
    }
    ion-fab-button {
      position: absolute;
      right: 16px;
      bottom: 0;
    }
  `,
})
export class UpArrow {
  protected readonly icons = { arrowUp };
  readonly vibrate = input(false, { transform: booleanAttribute });
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly vibration = inject(Vibration);

  protected scrollToTop(): void {
    // Off unless the page sets `vibrate`; the pulse lasts 50 ms.
    if (this.vibrate()) this.vibration.vibrate(50);
    // Without an `ion-content` above it, the tap scrolls nothing and raises no error. The scroll
    // takes 400 ms and is not waited for.
    void this.host.closest('ion-content')?.scrollToTop(400);
  }
}
