import {
  afterNextRender,
  Component,
  ElementRef,
  inject,
  input,
  linkedSignal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { IonIcon, IonNav } from '../../ui/toolkit';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { Navigation } from '../../providers/navigation';
import type { PageName } from '../../providers/page-names';

export interface Tab {
  /** The name of the page that the tab opens with. */
  readonly root: PageName;
  readonly icon: string;
  readonly title: string;
}

/** A bar of tabs over one stack: choosing a tab starts the stack afresh with the tab's own page. */
@Component({
  selector: 'tab-frame',
  imports: [IonIcon, IonLabel, IonNav, IonTabBar, IonTabButton],
  template: `
    <ion-nav #nav swipeGesture="false" />
    <ion-tab-bar [selectedTab]="selected().root">
      @for (tab of tabs(); track tab.root) {
        <ion-tab-button
          [tab]="tab.root"
          [attr.aria-label]="tab.title"
          (ionTabButtonClick)="select(tab)"
        >
          <ion-icon aria-hidden="true" [icon]="tab.icon" />
          @if (captions()) {
            <ion-label>{{ tab.title }}</ion-label>
          }
        </ion-tab-button>
      }
    </ion-tab-bar>
  `,
  styleUrl: './tab-frame.css',
  // The bar's look depends on the pages in the stack, which are not part of this template.
  encapsulation: ViewEncapsulation.None,
})
export class TabFrame {
  readonly tabs = input.required<readonly Tab[]>();
  readonly captions = input(true);

  protected readonly selected = linkedSignal(() => this.tabs()[0]);
  private readonly nav = viewChild.required('nav', { read: ElementRef });
  private readonly navigation = inject(Navigation);

  constructor() {
    afterNextRender(() => this.open(this.selected()));
  }

  select(tab: Tab | undefined): void {
    if (!tab || tab === this.selected()) return;
    this.selected.set(tab);
    this.open(tab);
  }

  /** Selects the tab so many places further on, if there is one. */
  step(places: number): void {
    this.select(this.tabs()[this.tabs().indexOf(this.selected()) + places]);
  }

  private open(tab: Tab): void {
    const element = this.nav().nativeElement as HTMLIonNavElement;
    void this.navigation.stackOf(element).setRoot(tab.root);
  }
}
