import { Component } from '@angular/core';
import { book, bookmark, home, person, refresh } from 'ionicons/icons';
import { TabFrame, type Tab } from '../tab-frame';

/** The frame of the signed-in app. The bar hides while a tab shows a page above its first. */
@Component({
  selector: 'page-tabs',
  imports: [TabFrame],
  template: `<tab-frame [tabs]="tabs" />`,
  styles: `
    :host:has(ion-nav > .can-go-back) ::ng-deep ion-tab-bar {
      display: none;
    }
  `,
})
export class TabsPage {
  protected readonly tabs: readonly Tab[] = [
    { root: 'Schedule', icon: home, title: 'Home' },
    { root: 'SearchHistory', icon: refresh, title: 'History' },
    { root: 'Bookmark', icon: bookmark, title: 'Bookmarks' },
    { root: 'Plr', icon: book, title: 'PLR' },
    { root: 'AccountPage', icon: person, title: 'My Account' },
  ];
}
