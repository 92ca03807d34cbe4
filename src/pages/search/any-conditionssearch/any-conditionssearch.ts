import { Component, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { ownStack } from '../../../providers/navigation';
import { PageHeader } from '../../../ui/page-header';
import { RadioRow, type Radio } from '../../../ui/radio-row';
import { SearchBox } from '../../../ui/search-box';
import { TextRow } from '../../../ui/text-row';
import { IonContent, IonToolbar } from '../../../ui/toolkit';
import { COMPARISONS } from '../condition-values';
import { CourtYearBlock } from '../court-year-block';
import { CourtYears } from '../court-years';
import { FormActions } from '../form-actions';
import { freeTextRecall } from '../free-text-recall';
import { JournalChecklist } from '../journal-checklist';
import { JournalChoice } from '../journal-choice';
import { PickForm } from '../pick-form';
import { PickList } from '../pick-list';
import { searchParams } from '../search-params';
import { anyConditionPicks } from './any-condition-picks';

/** Builds one search out of whatever the user remembers of a case. */
@Component({
  selector: 'page-any-conditionssearch',
  imports: [
    CourtYearBlock,
    FormActions,
    IonCheckbox,
    IonContent,
    IonItem,
    IonToolbar,
    JournalChecklist,
    PageHeader,
    PickList,
    RadioRow,
    SearchBox,
    TextRow,
  ],
  templateUrl: './any-conditionssearch.html',
  styleUrl: './any-conditionssearch.css',
})
export class AnyConditionssearchPage {
  protected readonly journals = new JournalChoice();
  protected readonly form = new PickForm(anyConditionPicks(this.journals));
  protected readonly courtYears = new CourtYears(this.journals, this.form);
  protected readonly acts = ['act1', 'sections1', 'act2', 'sections2', 'act3', 'sections3'];

  protected readonly text = signal('');
  /** Empty until the user chooses: the server then searches as the form shows. */
  protected readonly searchIn = signal('');

  protected readonly places: readonly Radio[] = [
    { value: 'headnote', label: 'Headnote' },
    { value: 'Judgement', label: 'Judgement' },
    { value: 'both', label: 'Both' },
  ];
  protected readonly citations: readonly Radio[] = [
    { value: 'published', label: 'Published' },
    { value: 'tavrelonline', label: 'TavrelOnline' },
    { value: 'both', label: 'Both' },
  ];
  protected readonly comparisons = COMPARISONS;

  private readonly recall = freeTextRecall();
  private readonly stack = ownStack();

  /** Takes a value that is typed or ticked; it narrows the lists as any choice does. */
  protected set(
    name: 'strength' | 'comparison' | 'citationKind' | 'decision',
    value: string,
  ): void {
    this.form.choose(name, value ? [{ id: value, name: value }] : []);
  }

  protected async onSubmit(): Promise<void> {
    if (!this.journals.codes().length) {
      window.alert('please select at least one Journals');
      return;
    }
    if (!this.courtYears.check()) return;
    const isOpen = await this.stack.push('AnyconditionsearchdetailsPage', {
      ...searchParams(this.text(), this.journals, this.form),
      setSearchinvalue: this.searchIn(),
    });
    // A second tap finds the form still filled, and has opened nothing.
    if (!isOpen) return;
    this.recall.remember({
      ...this.courtYears.recorded(),
      ftspackage: '',
      ftsjournal: '',
      ftsWord: this.text(),
      ftsact:
        (['act3', 'act2', 'act1'] as const).flatMap((name) => this.form.chosen(name))[0] ?? '',
      ftsType: 'all',
    });
    // What was chosen stays in force and in sight; what was typed went with the search.
    this.text.set('');
    this.set('strength', '');
  }

  protected reset(): void {
    this.courtYears.reset();
    this.text.set('');
    this.searchIn.set('');
  }
}
