/*
 * Lets the user fill in a search by many conditions, hands it to the next page and keeps it for
 * later. The form and the journals together hold what is chosen, and the constructor runs reset()
 * so that the page opens with the same defaults the user gets after clearing. Submitting pushes
 * the values first and remembers them only if the push succeeded. RECALLED ties each stored key to
 * a condition, so keeping and bringing back go through the same table.
 */
import { Component } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { JOURNALS } from '../../../providers/entitlement';
import { ownStack } from '../../../providers/navigation';
import { asText } from '../../../providers/reading';
import { Recall } from '../../../providers/recall';
import { PageHeader } from '../../../ui/page-header';
import { RadioRow, type Radio } from '../../../ui/radio-row';
import { TextRow } from '../../../ui/text-row';
import { IonContent } from '../../../ui/toolkit';
import { NO_PREVIOUS } from '../citation-picks';
import { COMPARISONS } from '../condition-values';
import { FormActions } from '../form-actions';
import { recalledItems } from '../free-text-recall';
import { JournalChecklist } from '../journal-checklist';
import { JournalChoice } from '../journal-choice';
import { joinedBy } from '../pick-form';
import { PickList } from '../pick-list';
import { olderActKey, olderForm, optionOf, type ConditionName } from './older-form';

/** Where earlier searches are kept, beside their courts and journals. */
const RECALLED = {
  fromyear: 'from',
  toyear: 'to',
  act1: 'act1',
  sec1: 'sections1',
  act2: 'act2',
  sec2: 'sections2',
  act3: 'act3',
  sec3: 'sections3',
  benchtype: 'benchType',
  benchplace: 'benchPlace',
  benchstrength: 'strength',
  equalradio: 'comparison',
  searchinradio: 'searchIn',
  judge: 'judge',
  decision: 'decision',
  decisionday: 'day',
  decisionmonth: 'month',
  decisionyear: 'year',
  appellant: 'appellant',
  respondent: 'respondent',
  anynominal: 'party',
  caseresult: 'result',
  searchtext: 'text',
  radiovalue: 'match',
} as const satisfies Readonly<Record<string, ConditionName>>;

/**
 * Object.keys is typed as plain strings, hence the cast. The order is that of the table above,
 * with act1 before sec1, and previousAnySearch depends on it.
 */
const KEYS = Object.keys(RECALLED) as (keyof typeof RECALLED)[];

/** The older search by any condition; it keeps what it shows, and brings the oldest search back first. */
@Component({
  selector: 'page-anycondition',
  imports: [
    FormActions,
    IonCheckbox,
    IonContent,
    IonItem,
    JournalChecklist,
    PageHeader,
    PickList,
    RadioRow,
    TextRow,
  ],
  templateUrl: './anycondition.html',
  styles: `
    h2 {
      margin: 24px var(--gap) var(--gap-small);
    }
  `,
})
export class AnyCondition {
  /** The form offers the same journals to every user. */
  protected readonly journals = new JournalChoice(
    true,
    JOURNALS.slice(0, 6).map(([id, court]) => ({ id, court, checked: true, disabled: false })),
  );
  /**
   * Field initialisers run from top to bottom, so this has to stay below journals. olderForm calls
   * inject(), which works only while Angular is creating the page.
   */
  protected readonly form = olderForm(this.journals);

  protected readonly places: readonly Radio[] = [
    { value: 'headnote', label: 'Head Note' },
    { value: 'judgement', label: 'Judgement' },
    { value: 'both', label: 'Both' },
  ];
  protected readonly comparisons = COMPARISONS;
  protected readonly matches: readonly Radio[] = [
    { value: 'any', label: 'Any word' },
    { value: 'phrase', label: 'Phrase' },
    { value: 'all', label: 'All words' },
  ];

  private readonly recall = new Recall(['anycourts', 'anyjournals', ...KEYS], {
    ...NO_PREVIOUS,
    oldestFirst: true,
  });
  private readonly stack = ownStack();

  constructor() {
    this.reset();
  }

  protected set(name: ConditionName, value: string): void {
    // An empty value clears the condition, so an earlier search that left a field blank blanks it
    // again when brought back.
    this.form.choose(name, value ? [optionOf(name, value)] : []);
  }

  protected reset(): void {
    this.form.clear();
    this.journals.selectAll();
    // Set after clear(), so that these two defaults are what the form is left with.
    this.set('searchIn', 'both');
    this.set('match', 'phrase');
  }

  protected async onSubmit(): Promise<void> {
    const { form } = this;
    const journals = this.journals.codes();
    // The act 'Ports (Dues) Act, 1949' gives 'portsduesact,1949:', the same prefix that olderForm
    // puts before the sections it looks up with.
    const sectionsOf = (act: ConditionName) => `${olderActKey(form.value(act))}:`;
    const isOpen = await this.stack.push('AcsDetails', {
      ...form.handedOn(),
      journalschecked: joinedBy('journals', journals),
      newreplacemit1: sectionsOf('act1'),
      newreplaceact2mit11: sectionsOf('act2'),
      newreplaceactt2mit12: sectionsOf('act3'),
    });
    // A second tap has opened nothing.
    if (!isOpen) return;
    this.recall.remember({
      anycourts: form.chosen('courts').map(({ id, name }) => ({ id, itemName: name })),
      anyjournals: journals,
      ...Object.fromEntries(KEYS.map((key) => [key, form.value(RECALLED[key])])),
    });
  }

  protected previousAnySearch(): void {
    const { anycourts, anyjournals, ...found } = this.recall.previous();
    if (anycourts) {
      const courts = recalledItems(anycourts, 'itemName');
      // Each court is rebuilt from its name alone. Courts have no table of names in optionOf, so
      // itemName becomes both id and name, and the stored id is not used.
      this.form.choose(
        'courts',
        courts.map(({ itemName }) => optionOf('courts', itemName)),
      );
    }
    if (Array.isArray(anyjournals)) {
      // Goes through every row, so a journal that is not in the stored list is unticked, not just
      // left alone.
      for (const { id } of this.journals.rows()) this.journals.tick(id, anyjournals.includes(id));
    }
    // An act comes before its sections, which would go with another act.
    for (const key of KEYS) if (key in found) this.set(RECALLED[key], asText(found[key]));
  }
}
