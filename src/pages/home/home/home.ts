import { Component } from '@angular/core';
import { cart, flame } from 'ionicons/icons';
import { Swipe } from '../../../ui/swipe';
import { TabFrame, type Tab } from '../tab-frame';

/** The visitor's page beside the shop, one swipe apart. */
@Component({
  selector: 'page-homemain',
  imports: [Swipe, TabFrame],
  template: `<tab-frame #frame [tabs]="pages" [captions]="false" (swiped)="frame.step($event)" />`,
  styles: `
    :host ::ng-deep ion-tab-bar {
      order: -1;
    }
  `,
})
export class Home {
  protected readonly pages: readonly Tab[] = [
    { root: 'LatestPage', icon: flame, title: 'Latest citations' },
    { root: 'ShoppingpagePage', icon: cart, title: 'Shop' },
  ];
}
