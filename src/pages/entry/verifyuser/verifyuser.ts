import { Component, computed, inject, signal } from '@angular/core';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { environment } from '../../../environments/environment';
import type { UserProfile } from '../../../providers/entitlement';
import { SOMETHING_WRONG } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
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
  private readonly notices = inject(Notices);

  protected async ionViewWillEnter(): Promise<void> {
    const { reply } = await this.profile.getSubscription({
      success: null,
      wait: true,
      notices: { [environment.solr_code]: null },
    });
    if (reply?.user) this.user.set(reply.user);
    else if (reply) this.notices.presentToast(SOMETHING_WRONG);
  }

  protected buy(): void {
    void this.stack.push('Product');
  }
}
