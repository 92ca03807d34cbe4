import { Component } from '@angular/core';
import { VisitorMenu } from '../../../ui/visitor-menu';

/** The shop's popover menu, the same for everyone. */
@Component({
  selector: 'page-about-popovernew',
  imports: [VisitorMenu],
  template: `<visitor-menu [entries]="entries" />`,
})
export class AboutPopovernewPage {
  protected readonly entries = [
    { title: 'Login', page: 'LoginShopPage' },
    { title: 'Register', page: 'RegisterPage' },
    { title: 'About us', page: 'AboutusPage' },
    { title: 'Contact Us', page: 'Contact' },
    { title: 'Privacy Policy', page: 'Privacy' },
    { title: 'Terms', page: 'Terms' },
  ] as const;
}
