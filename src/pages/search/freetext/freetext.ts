/*
 * Holds the state of the free-text form: the words, an act, the journals, and the courts and years
 * picked in a PickForm that is looked up within those journals. A submit checks the choices, opens
 * the result list, and only then remembers the search and empties the words, courts and years. An
 * earlier search can be put back into the same fields.
 */
import { Component, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import type { Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { asText } from '../../../providers/reading';
import { PageHeader } from '../../../ui/page-header';
import { SearchBox } from '../../../ui/search-box';
import { IonContent } from '../../../ui/toolkit';
import { CourtYearBlock } from '../court-year-block';
import { CourtYears, courtYearPicks } from '../court-years';
import { FormActions } from '../form-actions';
import { freeTextRecall, recalledItems } from '../free-text-recall';
import { JournalChecklist } from '../journal-checklist';
import { JournalChoice } from '../journal-choice';
import { PickForm, type Option } from '../pick-form';
import { searchParams } from '../search-params';

/** Searches the headnotes for words of the user's own. */
@Component({
  selector: 'page-free',
  imports: [
    CourtYearBlock,
    FormActions,
    IonContent,
    IonItem,
    IonLabel,
    JournalChecklist,
    PageHeader,
    SearchBox,
  ],
  templateUrl: './freetext.html',
})
export class FreeText {
  protected readonly text = signal('');
  /** An act comes only from an earlier search of another form. */
  protected readonly act = signal<Option | undefined>(undefined);
  protected readonly journals = new JournalChoice();
  /**
   * The initialisers run from top to bottom, so the journals must stand above this and courtYears
   * below it. The act is read through a function, so that one recalled later counts as well.
   */
  private readonly form = new PickForm(
    courtYearPicks(this.journals, 'phrase', () => this.actCondition()),
  );
  protected readonly courtYears = new CourtYears(this.journals, this.form);

  private readonly recall = freeTextRecall();
  private readonly stack = ownStack();

  protected async onSubmit(): Promise<void> {
    if (!this.courtYears.check()) return;
    // The codes are tested because they are empty once nothing is ticked, while lookUpCodes still
    // holds the last journal.
    if (!this.journals.codes().length) {
      window.alert('please select at least one Journal');
      return;
    }
    const isOpen = await this.stack.push(
      'FreetextDetails',
      searchParams(this.text(), this.journals, this.form, this.act()),
    );
    // A second tap finds the form still filled, and has opened nothing.
    if (!isOpen) return;
    // This must come before the fields are emptied, since it reads the words from them.
    this.recall.remember({
      ...this.courtYears.recorded(),
      ftsWord: this.text(),
      ftsact: this.act() ?? '',
      ftsType: 'phrase',
    });
    this.text.set('');
    this.courtYears.clear();
  }

  protected reset(): void {
    this.text.set('');
    this.act.set(undefined);
    this.courtYears.reset();
  }

  protected previousCourtSearch(): void {
    const search = this.recall.previous();
    this.courtYears.restore(search);
    // A key that the earlier search lacks leaves its field as it stands.
    if ('ftsWord' in search) this.text.set(asText(search.ftsWord));
    // A search kept without an act holds '' here, which is no option: recalledItems then gives an
    // empty list, and its first item, undefined, takes the current act away.
    if ('ftsact' in search) this.act.set(recalledItems(search.ftsact)[0]);
  }

  /**
   * Travels as a condition with the look-ups of the form's lists, and adds no pair without an act.
   */
  private actCondition(): readonly Pair[] {
    const act = this.act();
    return act ? [['actName', act.name]] : [];
  }
}
