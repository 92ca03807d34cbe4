/*
 * Shows the common referral list narrowed to people whose payment status is true.
 */
import { Component } from '@angular/core';
import { ReferralList } from '../referral-list';

@Component({
  selector: 'page-pages-viewrefferal',
  imports: [ReferralList],
  template: `<referral-list title="Your Active Subscribers" [paid]="true" />`,
})
export class PagesViewrefferalPage {}
