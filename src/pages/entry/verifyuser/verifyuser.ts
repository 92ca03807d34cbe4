import { Component, computed, inject, signal } from '@angular/core';
import { IonButton, IonContent } from '../../../ui/toolkit';
import type { UserProfile } from '../../../providers/entitlement';
import { ownStack } from '../../../providers/navigation';
import { Profile } from '../../../providers/profile';
import { PageHeader } from '../../../ui/page-header';

/** What a user without an active subscription sees: who they are, and the way to the plans. */
@Component({
  selector: 'page-verifyuser',
  imports: [IonButton, IonContent, PageHeader],
  templateUrl: './verifyuser.html',
  styleUrl: './verifyuser.css',
})
export class Verifyuser {
  protected readonly user = signal<Partial<UserProfile> | undefined>(undefined);
  protected readonly details = computed(() => {
    const { fname = '', lname = '', city = '', pincode = '', ...user } = this.user() ?? {};
    return [
      ['Name', `${fname} ${lname}`],
      ['Address', user.address],
      ['State', user.state],
      ['City', `${city} - ${pincode}`],
      ['Mobile', user.mobile],
      ['Email', user.email],
    ];
  });

  private readonly stack = ownStack();
  private readonly profile = inject(Profile);

  protected async ionViewWillEnter(): Promise<void> {
    const outcome = await this.profile.getSubscription({ success: null, wait: true, notices: {} });
    if (outcome.ok && outcome.reply.user) this.user.set(outcome.reply.user);
  }

  protected buy(): void {
    void this.stack.push('Product');
  }
}
