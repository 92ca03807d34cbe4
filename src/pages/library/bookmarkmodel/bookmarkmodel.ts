/*
 * Lets the reader tick cases from a search and passes them on to a second modal. The search is run
 * again from its address when the component starts, and its reply feeds a list narrowed by the
 * search box. Ticks are kept in a set apart from that list, so they outlast a change of the search
 * term. Confirming turns the set into two strings, closes this modal and opens the next with them.
 */
import { Component, computed, inject, input, signal, type OnInit } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { environment } from '../../../environments/environment';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { asText, fieldOf, listOf, recordOf, type Reading } from '../../../providers/reading';
import { holding } from '../../../providers/text';
import { AnswerState } from '../../../ui/answer-state';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonContent } from '../../../ui/toolkit';

const citation = recordOf({
  id: asText,
  citation: asText,
  /** The text that a search looks through. */
  key: asText,
});
type Citation = Reading<typeof citation>;

/** Chooses many of a search's cases, to be filed in bookmark folders together. */
@Component({
  selector: 'modal-page',
  imports: [
    AnswerState,
    IonButton,
    IonCheckbox,
    IonContent,
    IonItem,
    IonList,
    PageActions,
    PageHeader,
    PictureNote,
    SearchBox,
  ],
  template: `
    <page-header title="Add Bookmark" />
    <ion-content>
      <search-box (settled)="searchTerm.set($event)" />
      <ion-list>
        @for (found of shown(); track found.id) {
          <ion-item>
            <ion-checkbox
              labelPlacement="end"
              justify="start"
              [checked]="chosen().has(found)"
              (ionChange)="choose([found], $event.detail.checked)"
            >
              {{ found.citation }}
            </ion-checkbox>
          </ion-item>
        }
      </ion-list>
      <div role="status">
        @if (citations.reply() && !shown().length) {
          <picture-note text="Nothing matches." />
        }
      </div>
      @if (url()) {
        <answer-state animation="assets/citation.json" [of]="citations" />
      } @else {
        <picture-note text="No search has been chosen yet." />
      }
    </ion-content>
    <page-actions>
      <ion-button fill="outline" (click)="choose(shown(), true)">Select All</ion-button>
      <ion-button fill="outline" (click)="choose(shown(), false)">DeSelect All</ion-button>
      <ion-button (click)="selectAndDismiss()">
        {{ chosen().size ? 'Ok (' + chosen().size + ')' : 'Ok' }}
      </ion-button>
    </page-actions>
  `,
  styles: `
    ion-list {
      padding: 0;
    }
    ion-checkbox {
      width: 100%;
    }
  `,
  host: { class: 'ion-page' },
})
export class BookmarkModalPage implements OnInit {
  /** The whole address of the list's search. */
  readonly url = input('');

  /**
   * The first origin.length characters are cut off without being compared, so the address has to
   * begin with the environment's origin. With an origin of 20 characters the path starts at index
   * 20. The arrow also delays reading the server, a field that is set further down.
   */
  protected readonly citations = new Answer(() =>
    this.server.get(this.url().slice(environment.origin.length), {
      read: fieldOf('citationlist', listOf(citation)),
    }),
  );
  protected readonly searchTerm = signal('');
  /**
   * Until a reply is there, the empty array stands in for it. Recomputed when the reply or the
   * search term changes.
   */
  protected readonly shown = computed(() =>
    holding(this.citations.reply() ?? [], this.searchTerm(), ({ key }) => key),
  );
  /** In the order of choosing, whether the search shows them or not. */
  protected readonly chosen = signal<ReadonlySet<Citation>>(new Set());

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);

  /**
   * The input is not yet bound in the constructor, so the first load waits for this hook. Without
   * an address nothing is asked, and the template shows a note in place of the answer's state.
   */
  ngOnInit(): void {
    if (this.url()) void this.citations.load();
  }

  /**
   * Serves single ticks as well as both buttons. The buttons pass the rows shown, so with a search
   * term set, deselecting leaves hidden choices alone. Adding a case already chosen changes
   * nothing, not even its place: with B chosen, selecting A and B gives B, A.
   */
  protected choose(citations: readonly Citation[], isChosen: boolean): void {
    // A copy is needed because a signal compares by identity; changing the old set in place would
    // not update the page. Members are compared by identity too, so they must be the very objects
    // of the current reply.
    const chosen = new Set(this.chosen());
    for (const citation of citations) {
      if (isChosen) chosen.add(citation);
      else chosen.delete(citation);
    }
    this.chosen.set(chosen);
  }

  protected async selectAndDismiss(): Promise<void> {
    const chosen = [...this.chosen()];
    // With nothing chosen the reader gets an alert and the modal stays open.
    if (!chosen.length) {
      return this.notices.presentAlert('No citation Selected', 'Select atleast one citation');
    }
    // The separator carries the parameter's name, so ids 3 and 8 become '3&caseid=8'. The first id
    // has no name before it, which is left to whoever builds the query.
    const param1 = chosen.map(({ id }) => id).join('&caseid=');
    // Built from the same array as the ids, so both strings keep the same order.
    const param2 = chosen.map(({ citation }) => citation).join('&citation=');
    // Awaited so that this modal's closing comes before the request for the next one. The ids are
    // also handed to close as its result.
    await this.overlays.close(param1);
    void this.overlays.modal('PopoverContentPage', { param1, param2 });
  }
}
