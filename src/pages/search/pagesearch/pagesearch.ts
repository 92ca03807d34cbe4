/*
 * Sets up the page number search as data for CitationForm: its texts, its lists, a check and what
 * to open. The ticked journals bound what the lists offer, so a change in the checklist makes the
 * form forget its options.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { CitationForm, type CitationSearch } from '../citation-form';
import { NO_PREVIOUS, picksWithin } from '../citation-picks';
import { JournalChecklist } from '../journal-checklist';
import { JournalChoice } from '../journal-choice';
import { PickForm } from '../pick-form';

/** Finds the reports on a page, in whichever journals are ticked. */
@Component({
  selector: 'page-search',
  imports: [CitationForm, JournalChecklist],
  template: `
    <citation-form [search]="search">
      <journal-checklist [journals]="journals" (changed)="form.forget()" />
    </citation-form>
  `,
})
export class PageSearch {
  private readonly stack = ownStack();
  protected readonly journals = new JournalChoice();
  /**
   * Built from the journals and read by search below, so the order of these fields matters.
   */
  protected readonly form = new PickForm(picksWithin(this.journals));

  protected readonly search: CitationSearch = {
    title: 'Page Number Search',
    form: this.form,
    text: {
      label: 'Page No:',
      placeholder: 'Enter page number',
      isNumber: true,
      pattern: /^\d*$/,
    },
    recalled: { court: 'pgcourt', year: 'pgyear', volume: 'pgvol', text: 'pgno' },
    ...NO_PREVIOUS,
    // Looks at codes, which is empty when nothing is ticked; lookUpCodes would still hold the last
    // journal.
    check: () => {
      if (this.journals.codes().length) return true;
      window.alert('Select at least one journal');
      return false;
    },
    // PagenodetailPage reads these by position and splits param4 at the same '&journal='. A list
    // without a choice gives an empty text.
    open: (page) =>
      this.stack.push('PagenodetailPage', {
        param1: page,
        param2: this.form.value('court'),
        param3: this.form.value('year'),
        param4: this.journals.codes().join('&journal='),
        param5: this.form.value('volume'),
      }),
  };
}
