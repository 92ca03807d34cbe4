/*
 * Shows the common referral list narrowed to people whose payment status is false.
 */
import { Component } from '@angular/core';
import { ReferralList } from '../referral-list';

@Component({
  selector: 'page-pagesinactiverefferal',
  imports: [ReferralList],
  template: `<referral-list title="Your Referred Subscribers" [paid]="false" />`,
})
export class PagesinactiverefferalPage {}
