/*
 * Collects the court, subjects, facts, issues and plea that go with a question still being
 * written. Each change in the template goes through `enter`, which writes the merged whole into
 * the draft behind `OwnQuestion`; `entered` is derived from that draft, so the page shows what is
 * stored and keeps no copy of its own. The opener therefore gets no values back, only true at
 * "Next".
 */
import { Component, computed, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Overlays } from '../../../providers/overlays';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { ChoiceList } from '../choice-list';
import { OwnQuestion } from '../own-question';
import { ResearchDesk } from '../research-desk';
import { NOTHING_ENTERED, type EnteredInfo } from './entered-info';
import { TextRows } from './text-rows';

const WAIT = { content: 'Gathering required information please wait...' };

/** Takes what else belongs to a question; it answers true at "Next". */
@Component({
  selector: 'page-clr-info-modal',
  imports: [ChoiceList, IonButton, IonContent, PageActions, PageHeader, TextRows],
  template: `
    <page-header title="Additional Information" />
    <ion-content>
      @let info = entered();
      <choice-list
        name="Court"
        [answer]="courts"
        [chosen]="info.court"
        (chosenChange)="enter({ court: $event })"
      />
      <choice-list
        name="Subject"
        multiple
        [answer]="subjects"
        [chosen]="info.subject"
        (chosenChange)="enter({ subject: $event })"
      />
      <div class="ion-padding">
        <text-rows
          label="Facts: "
          what="fact"
          [texts]="info.facts"
          (textsChange)="enter({ facts: $event })"
        />
        <text-rows
          label="Issue: "
          what="issue"
          [texts]="info.issues"
          (textsChange)="enter({ issues: $event })"
        />
        <text-rows
          label="Plea: "
          what="plea"
          [texts]="info.plea"
          (textsChange)="enter({ plea: $event })"
        />
      </div>
    </ion-content>
    <page-actions>
      <ion-button fill="outline" (click)="dismiss()">Cancel</ion-button>
      <ion-button (click)="submitt()">Next</ion-button>
    </page-actions>
  `,
})
export class ClrInfoModalPage {
  private readonly desk = inject(ResearchDesk);
  private readonly overlays = inject(Overlays);

  private readonly question = new OwnQuestion();
  protected readonly entered = computed(() => this.question.parts().info ?? NOTHING_ENTERED);
  /**
   * Loaded on opening; the choice list asks again on a search only while there is no reply.
   */
  protected readonly courts = new Answer(() =>
    this.desk.courts({ endsSession: false, wait: WAIT }),
  );
  protected readonly subjects = new Answer(() => this.desk.subjects());

  constructor() {
    void this.courts.load();
    void this.subjects.load();
  }

  /**
   * Closes without a value. What was entered stays in the draft, since every change was written
   * there at once.
   */
  protected dismiss(): void {
    void this.overlays.close();
  }

  /**
   * Lays one field over the current ones, because `change` replaces `info` as a whole. With facts
   * ['a'] entered, choosing a court c stores court [c] and still facts ['a'].
   */
  protected enter(part: Partial<EnteredInfo>): void {
    this.question.change({ info: { ...this.entered(), ...part } });
  }

  protected submitt(): void {
    void this.overlays.close(true);
  }
}
