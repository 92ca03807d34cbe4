import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { arrowBack, close, home, menu } from 'ionicons/icons';
import { Navigation, ownStack } from '../providers/navigation';
import { Overlays } from '../providers/overlays';
import { IonButton, IonButtons, IonHeader, IonIcon, IonNav, IonTitle, IonToolbar } from './toolkit';

/**
 * A page's header: the menu button on the first page of a stack, the way back on pages above it, in an
 * overlay the button that closes it; the title; then what the page itself puts in, the home button last.
 */
@Component({
  selector: 'page-header',
  imports: [IonButton, IonButtons, IonHeader, IonIcon, IonMenuToggle, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar>
        <ion-buttons slot="start">
          @if (isOverlay()) {
            <ion-button aria-label="Close" (click)="closed.emit(); overlays.close()">
              <ion-icon slot="icon-only" [icon]="icons.close" aria-hidden="true" />
            </ion-button>
          } @else {
            <ion-button class="back-arrow" aria-label="Back" (click)="stack.back()">
              <ion-icon slot="icon-only" [icon]="icons.arrowBack" aria-hidden="true" />
            </ion-button>
            <ion-menu-toggle class="menu-toggle" autoHide="false">
              <ion-button aria-label="Menu"
                ><ion-icon slot="icon-only" [icon]="icons.menu" aria-hidden="true"
              /></ion-button>
            </ion-menu-toggle>
          }
        </ion-buttons>
        <ion-title>
          <h1>{{ title() }}</h1>
        </ion-title>
        <ion-buttons slot="end">
          <ng-content />
          @if (home() && !isOverlay()) {
            <ion-button aria-label="Home" (click)="openHome()">
              <ion-icon slot="icon-only" [icon]="icons.home" aria-hidden="true" />
            </ion-button>
          }
        </ion-buttons>
      </ion-toolbar>
      <ng-content select="ion-toolbar" />
    </ion-header>
  `,
  styles: `
    /* A long title, or the numbers of a list, take further lines before they are cut. */
    ion-title {
      padding-inline: 4px;
      font-size: var(--bar-text);
    }
    h1 {
      display: -webkit-box;
      overflow: hidden;
      margin: 0;
      padding: 2px 4px;
      font: inherit;
      line-height: 1.25;
      white-space: normal;
      overflow-wrap: anywhere;
      -webkit-box-orient: vertical;
      -webkit-line-clamp: 3;
    }
  `,
})
export class PageHeader {
  protected readonly icons = { arrowBack, close, home, menu };
  readonly title = input('');
  readonly home = input(false, { transform: booleanAttribute });

  /** For a dialog that stands in a page's own template. */
  readonly closes = input(false, { transform: booleanAttribute });

  /** The user has closed the overlay here. */
  readonly closed = output();

  /** A page over another page lies in no stack; all that leads on from it is closing it. */
  protected readonly isOverlay = computed(() => this.closes() || !this.nav);
  protected readonly stack = ownStack();
  protected readonly overlays = inject(Overlays);
  private readonly nav = inject(IonNav, { optional: true });
  private readonly navigation = inject(Navigation);

  protected openHome(): void {
    void this.navigation.root.setRoot('TabsPage');
  }
}
