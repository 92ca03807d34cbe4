/*
 * Runs the dashboard from a feed of citations, a quick search and a fixed set of tiles. Creating
 * the page and each new day load the feed; the citations and the date range for today's judgements
 * are both read from its latest reply. A phrase that was heard takes the same path as any other
 * search text: a length check, then the results page with the chosen search type. Failed loads go
 * either to the settlement or to an error notice.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import {
  bookOutline,
  cloudUploadOutline,
  documentTextOutline,
  funnelOutline,
  libraryOutline,
  newspaperOutline,
  peopleOutline,
  personOutline,
  pricetagsOutline,
  ribbonOutline,
  search,
  searchOutline,
  todayOutline,
} from 'ionicons/icons';
import { Analytics } from '../../../device/analytics';
import { Vibration } from '../../../device/vibration';
import { Answer } from '../../../providers/answer';
import { ECitations } from '../../../providers/e-citations';
import { ownStack } from '../../../providers/navigation';
import { onNewDay } from '../../../providers/new-day';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import type { PageName } from '../../../providers/page-names';
import type { Params } from '../../../providers/page-table';
import { Settlement } from '../../../providers/purchase/settlement';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageHeader } from '../../../ui/page-header';
import { PlainIcon } from '../../../ui/plain-icon';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { CitationSlider } from './citation-slider';

/**
 * A tile holds an action instead of a page name, since one opens a modal and another takes its
 * parameters from the feed at the moment it is opened.
 */
interface Tile {
  readonly title: string;
  readonly icon: string;
  readonly open: () => void;
}

/** The dashboard: the quick search, the latest e-citations, and the way to every other search. */
@Component({
  selector: 'page-schedule',
  imports: [
    CitationSlider,
    ConnectionPane,
    IonButton,
    IonContent,
    IonIcon,
    IonLabel,
    IonSegment,
    IonSegmentButton,
    IonSelect,
    IonSelectOption,
    PageHeader,
    PlainIcon,
    SearchBox,
    VoiceButton,
  ],
  templateUrl: './schedule.html',
  styleUrl: './schedule.css',
})
export class SchedulePage {
  protected readonly icons = { search };
  private readonly stack = ownStack();
  private readonly eCitations = inject(ECitations);
  private readonly settlement = inject(Settlement);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly vibration = inject(Vibration);
  private readonly analytics = inject(Analytics);

  protected readonly searchType = signal('all');
  protected readonly proximityValue = signal<number | undefined>(undefined);
  protected readonly searchTypes = [
    { value: 'all', label: 'All Words' },
    { value: 'phrase', label: 'Exact Phrase' },
    { value: 'any', label: 'Any Word' },
    { value: 'proximity', label: 'Proximity' },
  ];
  /**
   * The numbers 1 to 100: the index runs from 0 to 99 and is raised by one.
   */
  protected readonly numberList = Array.from({ length: 100 }, (_, i) => i + 1);

  protected readonly feed = new Answer(() => this.eCitations.load({ session: true }));
  /**
   * Empty until a reply has come, then follows the feed by itself, so no load has to set it.
   */
  protected readonly citations = computed(
    () => this.feed.reply()?.citation.map(({ citation }) => citation) ?? [],
  );

  /**
   * The two statute tiles open the same page and differ only in the data parameter. The actions
   * are closures, so what they use is read when a tile is opened, not while this list is built.
   */
  protected readonly tiles: readonly Tile[] = [
    this.tile('Free Text', searchOutline, 'FreeText'),
    this.tile('Citation', documentTextOutline, 'CitationIndex'),
    this.tile('Any Condition', funnelOutline, 'AnyConditionssearchPage'),
    this.tile('Nominal', peopleOutline, 'Nominal'),
    this.tile('Advocate', personOutline, 'Advocate'),
    this.tile('Topical', pricetagsOutline, 'Topical'),
    this.tile('Central Statutes', libraryOutline, 'Act', { data: 'centralact' }),
    this.tile('State Statutes', bookOutline, 'Act', { data: 'stateact' }),
    this.tile('Articles', newspaperOutline, 'Articles'),
    this.tile('Landmark Judgements', ribbonOutline, 'LandmarkPage'),
    { title: "Today's Judgements", icon: todayOutline, open: () => this.aajkajudgement() },
    {
      title: 'E-Filing',
      icon: cloudUploadOutline,
      open: () => void this.overlays.modal('Popup', {}, ''),
    },
  ];

  constructor() {
    void this.getcitation();
    // Loads once more on a new day, so that a page left open does not keep the earlier reply and
    // its dates.
    onNewDay(() => void this.getcitation());
  }

  protected async getcitation(): Promise<void> {
    this.analytics.event('Aaj ka judgement aaj', { TEST: 'Aaj ka judgement aaj' });
    const outcome = await this.feed.load();
    // A load can end without an outcome. Then, as after a success, nothing is left to do here,
    // because the page reads the reply from the feed itself.
    if (!outcome || outcome.ok) return;
    const { failure } = outcome;
    // This one code is handed to the settlement and shows no error here; any other failure is
    // presented with its own text.
    if (failure.code === 'err_sub_100') return void this.settlement.handleSubscriptionsExpired();
    this.notices.presentError(failure.text);
  }

  protected heard(phrase: string): void {
    // An empty phrase is dropped silently. Passed on, it would vibrate the device and raise the
    // alert about the minimum length.
    if (phrase) this.push(phrase);
  }

  protected push(text: string): void {
    this.vibration.vibrate(50);
    // Nothing is trimmed here, so blanks count: "ab" stops at the alert, while "act" goes on to
    // the results. The vibration comes before the check and is felt in both cases.
    if (text.length < 3) {
      void this.notices.presentAlert('Please search with minimum 3 character');
      return;
    }
    // The parameters travel as text. The proximity value is sent whatever the search type, and is
    // "5" as long as none has been chosen.
    void this.stack.push('DefaultResult', {
      param1: text,
      param2: this.searchType(),
      param3: String(this.proximityValue() ?? 5),
    });
  }

  protected remarkdetail(citation: string): void {
    void this.stack.push('RemarkCitationDetails', { param2: citation });
  }

  private aajkajudgement(): void {
    // The reply arrives after the tiles are built and may be replaced later, so the dates are
    // taken only now. Before the first reply both are undefined.
    const feed = this.feed.reply();
    void this.stack.push('Aajka', { startd: feed?.startdate, endd: feed?.enddate });
  }

  private tile(title: string, icon: string, page: PageName, params?: Params): Tile {
    return { title, icon, open: () => void this.stack.push(page, params) };
  }
}
