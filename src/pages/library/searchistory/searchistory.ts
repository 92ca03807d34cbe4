/*
 * Lists the reader's stored searches and lets them be ticked for deletion, restored for a chosen
 * period, or run again. The list is held by an Answer that the constructor loads, and the ticks
 * are derived from its reply. Deleting and restoring both ask for confirmation, then share
 * change(), which sends the request and reloads the list. Running a search again turns its record
 * into page parameters and pushes the result page.
 */
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { refresh, trash } from 'ionicons/icons';
import { Vibration } from '../../../device/vibration';
import { Answer } from '../../../providers/answer';
import { Entitlement } from '../../../providers/entitlement';
import { each, MainServer, type Outcome, type Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { asNumber, listOf, optional, recordOf, type Reading } from '../../../providers/reading';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { mayBeDone } from '../cabinet';
import { replayParams, storedSearch, textsWithin, type SearchHistoryRecord } from './stored-search';

const searches = recordOf({ count: optional(asNumber), history: listOf(storedSearch) });

const SURE = ['CANCEL', 'OK'] as const;

/** The reader's earlier searches, to be run again, deleted or brought back. */
@Component({
  selector: 'page-history',
  imports: [
    AnswerState,
    IonButton,
    IonCheckbox,
    IonContent,
    IonIcon,
    IonSelect,
    IonSelectOption,
    PageHeader,
    PictureNote,
  ],
  templateUrl: './searchistory.html',
  styleUrl: './searchistory.css',
})
export class SearchHistory {
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly entitlement = inject(Entitlement);
  private readonly vibration = inject(Vibration);
  private readonly stack = ownStack();

  protected readonly icons = { refresh, trash };
  protected readonly textsWithin = textsWithin;
  /**
   * The days go to the server and into the question, the label only to the screen: choosing "6
   * Month" asks about restoring 185 days.
   */
  protected readonly periods = [
    { days: 7, label: '1 Week' },
    { days: 15, label: '15 Days' },
    { days: 30, label: '1 Month' },
    { days: 185, label: '6 Month' },
  ];
  /**
   * Undefined until a period is chosen, and restore() refuses to go on without one.
   */
  protected readonly days = signal<number | undefined>(undefined);
  protected readonly history = new Answer(() => this.load());
  /** Each new list begins without ticks. */
  protected readonly checked = linkedSignal<unknown, ReadonlySet<SearchHistoryRecord>>({
    source: this.history.reply,
    // Ticks are the record objects themselves, compared by identity. Those of an old reply could
    // match nothing in a new one, and would still count towards the size.
    computation: () => new Set(),
  });
  /**
   * Without the first condition an empty list would count as fully ticked, as 0 equals 0.
   */
  protected readonly isAllChecked = computed(
    () => this.checked().size > 0 && this.checked().size === this.history.reply()?.history.length,
  );

  constructor() {
    void this.history.load();
  }

  /**
   * Works on a copy because a signal compares by identity: changing the set in place and setting
   * it again would notify nobody.
   */
  protected selected(record: SearchHistoryRecord, isChecked: boolean): void {
    const checked = new Set(this.checked());
    if (isChecked) checked.add(record);
    else checked.delete(record);
    this.checked.set(checked);
  }

  protected selectall(isChecked: boolean): void {
    // Before there is a reply the history is undefined, from which Set makes an empty set.
    this.checked.set(new Set(isChecked ? this.history.reply()?.history : []));
  }

  protected async delete(): Promise<void> {
    // The request names searches by keyword and not by record, so two ticked records with the same
    // keyword send it twice.
    const keywords = [...this.checked()].map(({ keyword }) => keyword);
    if (!keywords.length) {
      return this.notices.presentAlert('Select one', 'Select atleast one checkbox');
    }
    const question = 'Are you really want to Delete history';
    if (!(await this.notices.confirm('Delete History', question, SURE))) return;
    await this.change('deleteSearchHistory', each('keyword', keywords), 'Successfully Deleted');
  }

  protected async restore(): Promise<void> {
    // Read once, before the dialog opens, so that the number confirmed is also the number sent.
    const days = this.days();
    if (!days) return this.notices.presentAlert('Select Time', 'Select Time to Restore');
    const question = `Are you really want to restore ${days} days history`;
    if (!(await this.notices.confirm('Restore History', question, SURE))) return;
    await this.change('restoreSearchHistory', [['days', days]], 'Successfully Restored');
  }

  protected gotodefaultresult(record: SearchHistoryRecord): void {
    // Undefined when the record's filters could not be read; then nothing is pushed and the user
    // is told.
    const params = replayParams(record, this.entitlement.journals);
    if (!params) return this.notices.presentToast('This search cannot be run again.');
    this.vibration.vibrate(50);
    void this.stack.push('PagesSearchhistorycasesPage', params);
  }

  /** Nothing is kept where `count` says so, whatever code comes with it. */
  private async load(): Promise<Outcome<Reading<typeof searches>>> {
    const outcome = await this.server.get('api/user/history', { read: searches });
    const { reply } = outcome;
    // With a count of 0 the reply is passed on as a success even if the outcome was a failure, so
    // the page can show an empty history instead of an error. A count of 3, or none at all, leaves
    // the outcome as it came.
    return reply?.count === 0 ? { ok: true, reply } : outcome;
  }

  /**
   * Reloads the list after a success and after a failure that mayBeDone accepts. Any other failure
   * returns early, which keeps the list and its ticks for another try. The reload is not awaited,
   * so callers finish before the new list is there.
   */
  private async change(what: string, query: readonly Pair[], done: string): Promise<void> {
    const call = { success: 'SUCCESS', query, wait: true, notices: {} };
    const outcome = await this.server.get(`api/user/${what}`, call);
    if (outcome.ok) this.notices.presentToast(done, 3000, 'bottom');
    else if (!mayBeDone(outcome.failure)) return;
    // The change may have been made although its answer was lost.
    void this.history.load();
  }
}
