import { booleanAttribute, Component, inject, input } from '@angular/core';
import { IonButton, IonButtons, IonHeader, IonIcon, IonNav, IonTitle, IonToolbar } from './toolkit';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { Navigation, ownStack } from '../providers/navigation';
import { Overlays } from '../providers/overlays';

/**
 * A page's header: the menu button on the first page of a stack, the way back on pages above it,
 * in an overlay the button that closes it; the title; and at the end what the page itself puts in, the home button last.
 */
@Component({
  selector: 'page-header',
  imports: [IonButton, IonButtons, IonHeader, IonIcon, IonMenuToggle, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar>
        <ion-buttons slot="start">
          @if (isOverlay) {
            <ion-button aria-label="Close" (click)="overlays.close()">
              <ion-icon slot="icon-only" name="close" />
            </ion-button>
          } @else {
            <ion-button class="back-arrow" aria-label="Back" (click)="stack.pop()">
              <ion-icon slot="icon-only" name="arrow-back" />
            </ion-button>
            <ion-menu-toggle class="menu-toggle" autoHide="false">
              <ion-button aria-label="Menu"><ion-icon slot="icon-only" name="menu" /></ion-button>
            </ion-menu-toggle>
          }
        </ion-buttons>
        <ion-title
          ><span>{{ title() }}</span></ion-title
        >
        <ion-buttons slot="end">
          <ng-content />
          @if (home() && !isOverlay) {
            <ion-button aria-label="Home" (click)="openHome()">
              <ion-icon slot="icon-only" name="home" />
            </ion-button>
          }
        </ion-buttons>
      </ion-toolbar>
      <ng-content select="ion-toolbar" />
    </ion-header>
  `,
  styles: `
    /* A long title, or the numbers of a list, take a second line before they are cut. */
    ion-title {
      padding-inline: var(--gap-small);
      font-size: 1.0625rem;
    }
    span {
      display: -webkit-box;
      overflow: hidden;
      line-height: 1.25;
      white-space: normal;
      overflow-wrap: anywhere;
      -webkit-box-orient: vertical;
      -webkit-line-clamp: 2;
    }
  `,
})
export class PageHeader {
  readonly title = input('');
  readonly home = input(false, { transform: booleanAttribute });

  /** A page over another page lies in no stack; all that leads on from it is closing it. */
  protected readonly isOverlay = !inject(IonNav, { optional: true });
  protected readonly stack = ownStack();
  protected readonly overlays = inject(Overlays);
  private readonly navigation = inject(Navigation);

  protected openHome(): void {
    void this.navigation.root.setRoot('TabsPage');
  }
}
