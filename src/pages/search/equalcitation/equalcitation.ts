/*
 * Builds the form that asks for a place in a journal and opens the page with the reports found
 * there. Every list apart from the journals needs a journal first. Each list's `ask` shapes its
 * query and goes through `within`, which adds what all look-ups share. `search` hands the form,
 * its check and the step to the results to `citation-form`.
 */
import { Component, DestroyRef, effect, inject } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { mapped, type Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { CitationForm, type CitationSearch } from '../citation-form';
import { citationLookUp, COURT, JOURNAL, titled, VOLUME, YEAR } from '../citation-picks';
import { PickForm, type Asked, type Pick } from '../pick-form';

const CITATION: readonly Pair[] = [
  ['searchfield', 'headnote'],
  ['searchin', 'citation'],
  ['searchtype', 'phrase'],
  ['withfield', 'both'],
];

/** All lists but the first offer what the journal has. */
const AFTER_JOURNAL = { needs: 'journal', nothing: 'Choose a journal first.' } as const;

const JOURNAL_REQUIRED = 'Journal is Required';

/** Finds where else a report stands, from its place in one journal. */
@Component({
  selector: 'page-equalcitation',
  imports: [CitationForm],
  template: `<citation-form home [search]="search" />`,
})
export class EqualCitation {
  private readonly lookUp = citationLookUp();
  private readonly notices = inject(Notices);
  private readonly stack = ownStack();

  private readonly form = new PickForm({
    journal: {
      ...JOURNAL,
      sends: 'getjournalname',
      asks: true,
      // What the user types is put in lower case before asking. A journal 'tavrel' is shown as
      // 'Tavrel', while 'tavrel' is kept for sending.
      ask: async (asked) => {
        const search = { ...asked, typed: asked.typed.toLowerCase() };
        return mapped(await this.within('journalDropdown', 'journal', search, 20), (journals) =>
          journals.map(({ id, name }) => ({
            id,
            name: name.charAt(0).toUpperCase() + name.slice(1),
            getjournalname: name.toLowerCase(),
          })),
        );
      },
    },
    court: {
      ...COURT,
      ...AFTER_JOURNAL,
      sends: 'getcourt',
      asks: true,
      ask: (asked) => titled(this.within('journalCourt', 'courts', asked, 100)),
    },
    year: {
      ...YEAR,
      ...AFTER_JOURNAL,
      ask: (asked) => this.within('journalYears', 'years', withBothKeys(asked), 100),
    },
    volume: {
      ...VOLUME,
      ...AFTER_JOURNAL,
      asks: true,
      ask: (asked) => this.within('journalVolume', 'volume', withCourt(withBothKeys(asked)), 20),
    },
    page: {
      label: 'Page No:',
      placeholder: 'Select Page No',
      key: 'page',
      ...AFTER_JOURNAL,
      // Pages may come more than once. The map keeps one for each name, and the sort compares them
      // as numbers, highest first: 9, 12, 9 becomes 12, 9, where a comparison as text would put 9
      // first.
      ask: async (asked) => {
        const search = withCourt(withBothKeys(asked));
        return mapped(
          await this.within('journalPage', 'pageNos', search, assumed.allRows.pagesOfJournal),
          (pages) =>
            [...new Map(pages.map((page) => [page.name, page])).values()].sort(
              (one, other) => Number(other.name) - Number(one.name),
            ),
        );
      },
    },
  } satisfies Record<string, Pick>);

  protected readonly search: CitationSearch = {
    title: 'Equivalent Citation',
    form: this.form,
    recalled: {
      journal: 'ecjournal',
      volume: 'ecvolume',
      court: 'eccourt',
      year: 'ecyear',
      page: 'ecpagej',
    },
    // A journal is the one thing required. The toast stays until it is withdrawn by the same text,
    // so both places must use `JOURNAL_REQUIRED`.
    check: () => {
      if (this.form.value('journal')) return true;
      this.notices.presentLastingToast(JOURNAL_REQUIRED, 'hide');
      return false;
    },
    // The results page reads these by number, so the order here must match its inputs.
    open: () =>
      this.stack.push('EqualcitationdetailPage', {
        param1: this.form.value('page'),
        param2: this.form.value('court'),
        param3: this.form.value('year'),
        param4: this.form.value('journal'),
        param5: this.form.value('volume'),
      }),
  };

  /**
   * The effect runs again whenever the journal's value changes and takes the toast away once there
   * is one. Leaving the page does so too, as the toast could otherwise outlast it.
   */
  constructor() {
    const withdraw = () => void this.notices.withdraw(JOURNAL_REQUIRED);
    effect(() => {
      if (this.form.value('journal')) withdraw();
    });
    inject(DestroyRef).onDestroy(withdraw);
  }

  /**
   * `q` is sent only when something was typed; an empty text adds no pair.
   */
  private within(path: string, name: string, { narrowing, typed }: Asked, limit: number) {
    return this.lookUp(path, name, [
      ...narrowing,
      ['limit', limit],
      ['proximity', 15],
      ...(typed ? ([['q', typed]] as const) : []),
      ...CITATION,
    ]);
  }
}

/** All look-ups after that of the courts name the journal twice. */
function withBothKeys(asked: Asked): Asked {
  return { ...asked, narrowing: [...asked.narrowing, ['journals', asked.needed]] };
}

/** Some look-ups have a court even when none is chosen. */
function withCourt({ narrowing, ...asked }: Asked): Asked {
  // With only a journal chosen, an empty `court` is put in front; a chosen court is left as it is,
  // so the key is not added twice.
  const hasCourt = narrowing.some(([key]) => key === 'court');
  return { ...asked, narrowing: hasCourt ? narrowing : [['court', ''], ...narrowing] };
}
