import { Component, inject, input } from '@angular/core';
import { IonItem, IonLabel, IonList } from './toolkit';
import { Navigation } from '../providers/navigation';
import { Overlays } from '../providers/overlays';

const ABOUT = { title: 'About us', page: 'AboutusPage' };
const CONTACT = { title: 'Contact Us', page: 'Contact' };
const REGISTER = { title: 'Register', page: 'SignupPage' };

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
  readonly entries = input.required<readonly { title: string; page: string }[]>();
  private readonly navigation = inject(Navigation);
  private readonly overlays = inject(Overlays);

  protected open(page: string): void {
    void this.navigation.root.push(page);
    void this.overlays.close();
  }
}

@Component({
  selector: 'popover-page',
  imports: [VisitorMenu],
  template: `<visitor-menu [entries]="entries" />`,
})
export class PopoverPage {
  protected readonly entries = [{ title: 'Home', page: 'LatestPage' }, ABOUT, CONTACT, REGISTER];
}

@Component({
  selector: 'popover-page1',
  imports: [VisitorMenu],
  template: `<visitor-menu [entries]="entries" />`,
})
export class PopoverPage1 {
  protected readonly entries = [ABOUT, CONTACT, REGISTER, { title: 'Login', page: 'LoginPage' }];
}
