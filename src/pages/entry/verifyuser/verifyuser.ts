import { Component, computed, effect, inject, signal } from '@angular/core';
import { environment } from '../../../environments/environment';
import { runs, type UserProfile } from '../../../providers/entitlement';
import { ownStack } from '../../../providers/navigation';
import { SOMETHING_WRONG } from '../../../providers/notices';
import { Profile } from '../../../providers/profile';
import { KeptPurchases } from '../../../providers/purchase/kept-purchases';
import { Settlement } from '../../../providers/purchase/settlement';
import { Session } from '../../../providers/session';
import { joined } from '../../../providers/text';
import { DetailsTable, type Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';

/** What a user without an active subscription sees: who they are, and the way to the plans. */
@Component({
  selector: 'page-verifyuser',
  imports: [DetailsTable, IonButton, IonContent, PageHeader],
  templateUrl: './verifyuser.html',
  styleUrl: './verifyuser.css',
})
export class Verifyuser {
  protected readonly user = signal<Partial<UserProfile> | undefined>(undefined);
  protected readonly details = computed((): readonly Detail[] => {
    const { fname = '', lname = '', city = '', pincode = '', ...user } = this.user() ?? {};
    return [
      ['Name', joined(' ', fname, lname)],
      ['Address', user.address],
      ['State', user.state],
      ['City', joined(' - ', city, pincode)],
      ['Mobile', user.mobile],
      ['Email', user.email],
    ];
  });

  /** A purchase may have been completed since this page was opened. */
  protected readonly isRunning = computed(() =>
    this.user()?.subscriptions?.some((one) => runs(one)),
  );

  private readonly stack = ownStack();
  private readonly profile = inject(Profile);
  private readonly settlement = inject(Settlement);
  private readonly session = inject(Session);

  constructor() {
    const { done } = inject(KeptPurchases);
    let known = done();
    effect(() => {
      if (done() !== known) void this.load(false);
      known = done();
    });
  }

  protected async ionViewWillEnter(): Promise<void> {
    await this.settlement.run();
    await this.load();
  }

  protected signIn(): void {
    void this.stack.push('LoginPage');
  }

  protected buy(): void {
    void this.stack.push('Product');
  }

  private async load(wait = true): Promise<void> {
    const { reply } = await this.profile.getSubscription({
      success: null,
      // Signed out for want of a subscription, the user has just been told why.
      tellsExpiry: this.session.token !== null,
      wait,
      // Beneath another page it must not end what is being done there.
      endsSession: wait,
      notices: { [environment.solr_code]: SOMETHING_WRONG },
    });
    if (reply?.user) this.user.set(reply.user);
  }
}
