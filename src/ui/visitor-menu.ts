/*
 * Offers a short list of pages in a popover and opens the one that is tapped. Two wrapper
 * components differ only in the entries they hand to the shared menu, which closes the popover and
 * then pushes the page onto the root stack.
 */
import { Component, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { Navigation } from '../providers/navigation';
import { Overlays } from '../providers/overlays';
import type { PageName } from '../providers/page-names';

interface Entry {
  readonly title: string;
  readonly page: PageName;
}

const ABOUT: Entry = { title: 'About us', page: 'AboutusPage' };
const CONTACT: Entry = { title: 'Contact Us', page: 'Contact' };
const REGISTER: Entry = { title: 'Register', page: 'SignupPage' };

/** The rows of a popover menu: each opens its page above everything shown. */
@Component({
  selector: 'visitor-menu',
  imports: [IonItem, IonLabel, IonList],
  template: `
    <ion-list lines="none">
      @for (entry of entries(); track entry.title) {
        <ion-item button [detail]="false" (click)="open(entry.page)">
          <ion-label>{{ entry.title }}</ion-label>
        </ion-item>
      }
    </ion-list>
  `,
})
export class VisitorMenu {
  readonly entries = input.required<readonly Entry[]>();
  private readonly navigation = inject(Navigation);
  private readonly overlays = inject(Overlays);

  /**
   * The push waits until closing has finished; if closing fails, no page is opened. It goes to the
   * root stack, not to the one of the page beneath.
   */
  protected open(page: PageName): void {
    void this.overlays.close().then(() => this.navigation.root.push(page));
  }
}

@Component({
  selector: 'popover-page',
  imports: [VisitorMenu],
  template: `<visitor-menu [entries]="entries" />`,
})
export class PopoverPage {
  protected readonly entries: readonly Entry[] = [
    { title: 'Home', page: 'LatestPage' },
    ABOUT,
    CONTACT,
    REGISTER,
  ];
}

/** Nothing opens it; it is kept for those that know it by name. */
@Component({
  selector: 'popover-page1',
  imports: [VisitorMenu],
  template: `<visitor-menu [entries]="entries" />`,
})
export class PopoverPage1 {
  protected readonly entries: readonly Entry[] = [
    ABOUT,
    CONTACT,
    REGISTER,
    { title: 'Login', page: 'LoginPage' },
  ];
}
