/*
 * Sets two pages side by side in a tab frame that keeps a stack for each. A swipe hands its step
 * to the frame, which stays put when no tab lies there.
 */
import { Component } from '@angular/core';
import { cart, flame } from 'ionicons/icons';
import { Swipe } from '../../../ui/swipe';
import { TabFrame, type Tab } from '../tab-frame';

/** The visitor's page beside the shop, one swipe apart. */
@Component({
  selector: 'page-homemain',
  imports: [Swipe, TabFrame],
  template: `<tab-frame #frame keeps atTop [tabs]="pages" (swiped)="frame.step($event)" />`,
})
export class Home {
  protected readonly pages: readonly Tab[] = [
    { root: 'LatestPage', icon: flame, title: 'Latest citations' },
    { root: 'ShoppingpagePage', icon: cart, title: 'Shop' },
  ];
}
