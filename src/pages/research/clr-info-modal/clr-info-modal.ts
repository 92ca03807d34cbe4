import { Component, inject, signal } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Overlays } from '../../../providers/overlays';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { ChoiceList } from '../choice-list';
import { ResearchDesk, type Choice, type ClrQuestionDetails } from '../research-desk';
import { TextRows } from './text-rows';

const WAIT = { content: 'Gathering required information please wait...' };

/** Takes what else belongs to a question, and hands it back at "Next". */
@Component({
  selector: 'page-clr-info-modal',
  imports: [ChoiceList, IonButton, IonContent, PageActions, PageHeader, TextRows],
  template: `
    <page-header title="Additional Information" />
    <ion-content>
      <choice-list name="Court" [answer]="courts" [(chosen)]="court" />
      <choice-list name="Subject" multiple [answer]="subjects" [(chosen)]="subject" />
      <div class="ion-padding">
        <text-rows #facts label="Facts: " what="fact" />
        <text-rows #issues label="Issue: " what="issue" />
        <text-rows #plea label="Plea: " what="plea" />
      </div>
    </ion-content>
    <page-actions>
      <ion-button fill="outline" (click)="dismiss()">Cancel</ion-button>
      <ion-button (click)="submitt(facts.texts(), issues.texts(), plea.texts())">Next</ion-button>
    </page-actions>
  `,
})
export class ClrInfoModalPage {
  private readonly desk = inject(ResearchDesk);
  private readonly overlays = inject(Overlays);

  protected readonly courts = new Answer(() =>
    this.desk.courts({ endsSession: false, wait: WAIT }),
  );
  protected readonly subjects = new Answer(() => this.desk.subjects());
  protected readonly court = signal<readonly Choice[]>([]);
  protected readonly subject = signal<readonly Choice[]>([]);

  constructor() {
    void this.courts.load();
    void this.subjects.load();
  }

  protected dismiss(): void {
    void this.overlays.close();
  }

  protected submitt(
    facts: readonly string[],
    issues: readonly string[],
    plea: readonly string[],
  ): void {
    const subject = this.subject();
    void this.overlays.close({
      courts: this.court()[0]?.id,
      subject: subject.length ? subject.map(({ name }) => name) : undefined,
      factVos: facts.map((text) => ({ facts: text })),
      issueVos: issues.map((text) => ({ issue: text })),
      pleaVos: plea.map((text) => ({ plea: text })),
    } satisfies ClrQuestionDetails);
  }
}
