/*
 * Follows a sign-in with up to two alerts, one about the end of the subscription and one about a
 * newer release. tell starts the reminder and passes its promise to the version check, whose
 * request runs meanwhile but whose alert waits for that promise. The caller gets nothing to wait
 * for.
 */
import { inject, Injectable } from '@angular/core';
import { AppVersion } from '../../../device/app-version';
import { Platform } from '../../../device/platform';
import { StorePage } from '../../../device/store-page';
import { AsyncStore } from '../../../providers/async-store';
import { Entitlement } from '../../../providers/entitlement';
import { MainServer } from '../../../providers/main-server';
import { Navigation } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf } from '../../../providers/reading';
import { isOlder } from './versions';

/**
 * In milliseconds, as the difference of two times is.
 */
const DAY = 86_400_000;
const LAST_DAY =
  'Today is last day Please upgrade your subscription as soon as possible to continue enjoying our extensive database';

const newestVersion = fieldOf('AppVersionDetail', fieldOf('AppVersion', asText));

/** What a user is told once, right after signing in. */
@Injectable({ providedIn: 'root' })
export class AfterSignIn {
  private readonly appVersion = inject(AppVersion);
  private readonly platform = inject(Platform);
  private readonly storePage = inject(StorePage);
  private readonly store = inject(AsyncStore);
  private readonly entitlement = inject(Entitlement);
  private readonly server = inject(MainServer);
  private readonly navigation = inject(Navigation);
  private readonly notices = inject(Notices);

  /** Both may have an alert to show: one follows the other. */
  tell(): void {
    // The argument is evaluated first, so the reminder starts even on iOS, where checkupdates
    // returns at once.
    void this.checkupdates(this.remindOfExpiry());
  }

  /** Offers the newest release when the installed one is older; the server knows only that for Android. */
  private async checkupdates(reminded: Promise<void>): Promise<void> {
    if (this.platform.is('ios')) return;
    const outcome = await this.server.get('api/admin/AppsVersion', {
      success: null,
      read: newestVersion,
      query: [['operatingSystem', 'android']],
      endsSession: false,
    });
    if (!outcome.ok) return this.notices.presentError(outcome.failure.text);
    // A version that cannot be read becomes undefined, and the offer is dropped because there is
    // nothing to compare.
    const installed = await this.appVersion.number().catch(() => undefined);
    if (!installed || !isOlder(installed, outcome.reply)) return;
    // Awaited only here, so that the reminder delays the alert but not the request.
    await reminded;
    await this.notices.presentAlert(
      'Mervanto',
      'A new version of App is available. Please update your app to the latest version.',
      [
        { text: 'NOT NOW', role: 'cancel' },
        { text: 'UPDATE', handler: () => void this.openStorePage() },
      ],
    );
  }

  /** Warns in the last days of the last subscription, once a day after "later"; a purchase ends it. */
  private async remindOfExpiry(): Promise<void> {
    const { end } = this.entitlement;
    if (!end) return;
    // Rounded down: 2.5 days left give 2, less than a whole day gives 0, and an end already past
    // gives a negative number.
    const days = Math.floor((end.getTime() - Date.now()) / DAY);
    // Warns for 3, 2, 1 and 0, that is, with less than four days left. The store holds the day
    // count at which "later" was tapped, not a date: after "later" at 3 the user is left alone
    // until the count is 2.
    if (days < 0 || days > 3 || (await this.store.get('later')) === days) return;
    // Zero days is falsy and so picks the text for the last day.
    const message = days
      ? `Your subscription to Mervanto will expire in ${days}  days please upgrade your subscription to continue using our extensive database`
      : LAST_DAY;
    await this.notices.presentAlert('Subscription Plan', message, [
      { text: 'later', handler: () => void this.store.set('later', days) },
      { text: 'buy', handler: () => void this.navigation.root.push('Product') },
    ]);
  }

  private async openStorePage(): Promise<void> {
    // If the package name cannot be read, the tap on "UPDATE" opens nothing and raises no error.
    const name = await this.appVersion.packageName().catch(() => undefined);
    if (name) this.storePage.open(name);
  }
}
