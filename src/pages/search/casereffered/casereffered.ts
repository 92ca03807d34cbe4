/*
 * Supplies the citation form with a court list, a year list and a text field, and puts a checklist
 * of journals above them. The ticked journals narrow both lists, so a change in the checklist
 * makes the form forget. The fields build on one another from journals to search, so their order
 * matters.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { CitationForm, type CitationSearch } from '../citation-form';
import { NO_PREVIOUS, picksWithin } from '../citation-picks';
import { JournalChecklist } from '../journal-checklist';
import { JournalChoice } from '../journal-choice';
import { PickForm } from '../pick-form';

/** Finds the cases that refer to a report or to a party. */
@Component({
  selector: 'page-referred',
  imports: [CitationForm, JournalChecklist],
  template: `
    <citation-form [search]="search">
      <journal-checklist
        deselectText="De-select All"
        [journals]="journals"
        (changed)="form.forget()"
      />
    </citation-form>
  `,
})
export class CaseReffered {
  private readonly stack = ownStack();
  protected readonly journals = new JournalChoice(true);
  private readonly picks = picksWithin(this.journals);
  protected readonly form = new PickForm({ court: this.picks.court, year: this.picks.year });

  protected readonly search: CitationSearch = {
    title: 'Case Referred',
    form: this.form,
    text: {
      label: 'Citation/Nominal:',
      placeholder: 'Enter a Citation/Nominal',
      pattern: /./,
    },
    recalled: { court: 'crcourt', year: 'cryear', text: 'crcitation' },
    ...NO_PREVIOUS,
    // Several journals become one parameter that already contains the separators: codes a and b
    // give 'a&journal=b'. The ticked journals are not among the recalled keys, so an earlier
    // search comes back without them.
    open: (text) =>
      this.stack.push('CaserefDetails', {
        param1: text,
        param2: this.form.value('court'),
        param3: this.form.value('year'),
        param4: this.journals.codes().join('&journal='),
      }),
  };
}
