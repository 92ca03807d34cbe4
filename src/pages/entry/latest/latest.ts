/*
 * Greets a visitor with the latest judgements and leads on to login or registration. Each entry
 * lets LapsedReader sign out whoever it applies to, and loads the message and the feed; a feed
 * that has loaded may then bring up the bonus banner. The flag isShown is set on entering and
 * cleared on leaving, and keeps late answers and the change of day from disturbing another page.
 */
import { Component, inject, signal } from '@angular/core';
import { businessOutline, calendarOutline, documentTextOutline } from 'ionicons/icons';
import { Analytics } from '../../../device/analytics';
import { Http } from '../../../device/http';
import { Vibration } from '../../../device/vibration';
import { Answer } from '../../../providers/answer';
import { AsyncStore } from '../../../providers/async-store';
import { BonusPlans } from '../../../providers/bonus-plans';
import { ECitations } from '../../../providers/e-citations';
import { ownStack } from '../../../providers/navigation';
import { onNewDay } from '../../../providers/new-day';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { TrialMessage } from '../../../providers/trial-message';
import { ConnectionPane } from '../../../ui/connection-pane';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { UpArrow } from '../../../ui/up-arrow';
import { LapsedReader } from '../lapsed-reader';
import { judgesLine } from './judges-line';

const LIST_SECONDS = 120;

/** The visitor's page: the way to sign in or register, and a taste of the latest judgements. */
@Component({
  selector: 'page-latest',
  imports: [ConnectionPane, HideFabDirective, IonButton, IonContent, IonIcon, PageHeader, UpArrow],
  templateUrl: './latest.html',
  styleUrl: './latest.css',
})
export class LatestPage {
  protected readonly icons = { businessOutline, calendarOutline, documentTextOutline };
  private readonly stack = ownStack();
  private readonly eCitations = inject(ECitations);
  private readonly bonusPlans = inject(BonusPlans);
  private readonly trialMessage = inject(TrialMessage);
  private readonly http = inject(Http);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly vibration = inject(Vibration);
  private readonly analytics = inject(Analytics);
  private readonly lapsed = inject(LapsedReader);
  /** Whether the banner had been closed for good when this page was made. */
  private readonly check = inject(AsyncStore).get('seen');
  /**
   * False until the first entry, so a new day before that loads nothing.
   */
  private isShown = false;

  protected readonly msgdata = signal('');
  protected readonly feed = new Answer(() => this.eCitations.load({ wait: true }));
  /**
   * A template reaches only the members of its component, hence the field for an imported
   * function.
   */
  protected readonly judgesLine = judgesLine;

  /**
   * The listener is registered once for the page's life, whereas ionViewWillEnter runs at every
   * entry.
   */
  constructor() {
    // Beneath another page it would only disturb; it loads anyway when it shows again.
    onNewDay(() => this.isShown && void this.loadLatestCitation());
  }

  /**
   * Ionic also calls this on the way back from a page above, so the list is refreshed then too.
   * None of the tasks is awaited: they run side by side, and a slow one does not hold up the
   * others.
   */
  ionViewWillEnter(): void {
    this.isShown = true;
    void this.lapsed.forget();
    void this.get_msg();
    this.analytics.event('LatestPage', { userid: '12', latest: 'onlclik' });
    this.analytics.view('LatestPage');
    void this.loadLatestCitation();
  }

  ionViewWillLeave(): void {
    this.isShown = false;
  }

  protected async loadLatestCitation(): Promise<void> {
    // Set before the load, so that it is in force when the list is requested.
    this.http.setRequestTimeout(LIST_SECONDS);
    const outcome = await this.feed.load();
    // Without an outcome there is neither an error to show nor a reason to offer the banner.
    if (!outcome) return;
    if (!outcome.ok) {
      // A failure that arrives after the visitor has moved on is passed over in silence.
      if (this.isShown) this.notices.presentError(outcome.failure.text);
      return;
    }
    // The promise was made with the page, so its answer stays the same at each load; a "seen"
    // stored later counts for the next LatestPage that is made.
    if ((await this.check) === null) await this.offerBonus();
  }

  protected login(): void {
    this.vibration.vibrate(50);
    void this.stack.setRoot('LoginPage');
  }

  protected reg(): void {
    this.vibration.vibrate(50);
    void this.stack.setRoot('SignupPage');
  }

  protected citationclick(): void {
    this.analytics.event('Ciation', {
      action: 'Ciation click',
      label: 'Item Tapped is',
      value: 0,
    });
    this.vibration.vibrate(50);
    this.notices.presentToast('You need login to open the citation', 5000, 'bottom');
  }

  private async offerBonus(): Promise<void> {
    const outcome = await this.bonusPlans.load();
    // The bonus is an extra: a failed load counts as no plans, and no error is shown.
    const plans = outcome.ok ? outcome.reply.bonus_plans : [];
    // The visitor may have left while the plans were loading, so isShown is asked only now. The
    // plans go along, which spares Banner a request of its own.
    if (plans.length && this.isShown) void this.overlays.modal('Banner', { plans }, 'modal-banner');
  }

  private async get_msg(): Promise<void> {
    const text = await this.trialMessage.load();
    // When nothing comes back, the message shown before stays.
    if (text !== undefined) this.msgdata.set(text);
  }
}
