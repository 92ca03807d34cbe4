/*
 * Shows one session of the programme, found by its id when the page is about to enter. The result
 * goes into two signals: the session itself, and whether the search ended without one. The
 * template draws the details or a note from them.
 */
import { Component, inject, input, signal } from '@angular/core';
import { ConferenceData, type ProgrammeSession } from '../../../providers/conference-data';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';

/** One session of the sample event's first day. */
@Component({
  selector: 'page-session-detail',
  imports: [IonContent, PageHeader, PictureNote],
  template: `
    <page-header [title]="session()?.name ?? ''" />
    <ion-content class="ion-padding">
      @if (session(); as session) {
        <h2>{{ session.name }}</h2>
        @for (speaker of session.speakers; track speaker.id) {
          <h3>{{ speaker.name }}</h3>
        }
        <p>{{ session.timeStart }} - {{ session.timeEnd }}</p>
        <p>{{ session.location }}</p>
        <p>{{ session.description }}</p>
      } @else if (isMissing()) {
        <picture-note text="The programme has no such session." />
      }
    </ion-content>
  `,
  styles: `
    h2 {
      margin: 0 0 var(--gap-small);
      font-size: 1.375rem;
    }
    h3 {
      margin: 0;
      font-size: 1rem;
    }
  `,
})
export class SessionDetailPage {
  readonly sessionId = input<unknown>();
  protected readonly session = signal<ProgrammeSession | undefined>(undefined);
  /**
   * False until a search has ended, so the note does not flash up while the programme is still
   * loading.
   */
  protected readonly isMissing = signal(false);
  private readonly conference = inject(ConferenceData);

  protected async ionViewWillEnter(): Promise<void> {
    // A failed load becomes undefined and so ends in the same note as an unknown id, not in an
    // unhandled rejection.
    const data = await this.conference.load().catch(() => undefined);
    // Flattens the groups of the first day into one list. Without data or without a first day it
    // stays undefined.
    const sessions = data?.schedule[0]?.groups.flatMap((group) => group.sessions);
    // The comparison is strict, so an id given as '7' would not match 7. Where several sessions
    // share the id, the last one wins; with no match, at(-1) gives undefined.
    this.session.set(sessions?.filter(({ id }) => id === this.sessionId()).at(-1));
    this.isMissing.set(!this.session());
  }
}
