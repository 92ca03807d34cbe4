import { Component, inject, input, signal, type WritableSignal } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Overlays } from '../../../providers/overlays';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { ChoiceList } from '../choice-list';
import { ResearchDesk, type ClrQuestionDetails } from '../research-desk';
import { NOTHING_ENTERED, type EnteredInfo } from './entered-info';
import { TextRows } from './text-rows';

const WAIT = { content: 'Gathering required information please wait...' };

/** Takes what else belongs to a question, and hands it back at "Next". */
@Component({
  selector: 'page-clr-info-modal',
  imports: [ChoiceList, IonButton, IonContent, PageActions, PageHeader, TextRows],
  template: `
    <page-header title="Additional Information" />
    <ion-content>
      @let info = entered()();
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
  /** Belongs to the question, which keeps it however this page is left. */
  readonly entered = input<WritableSignal<EnteredInfo>>(signal(NOTHING_ENTERED));

  private readonly desk = inject(ResearchDesk);
  private readonly overlays = inject(Overlays);

  protected readonly courts = new Answer(() =>
    this.desk.courts({ endsSession: false, wait: WAIT }),
  );
  protected readonly subjects = new Answer(() => this.desk.subjects());

  constructor() {
    void this.courts.load();
    void this.subjects.load();
  }

  protected dismiss(): void {
    void this.overlays.close();
  }

  protected enter(part: Partial<EnteredInfo>): void {
    this.entered().update((info) => ({ ...info, ...part }));
  }

  protected submitt(): void {
    const { court, subject, facts, issues, plea } = this.entered()();
    void this.overlays.close({
      courts: court[0]?.id,
      subject: subject.length ? subject.map(({ name }) => name) : undefined,
      factVos: facts.map((text) => ({ facts: text })),
      issueVos: issues.map((text) => ({ issue: text })),
      pleaVos: plea.map((text) => ({ plea: text })),
    } satisfies ClrQuestionDetails);
  }
}
