import { Component, inject } from '@angular/core';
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

/** All lists but the first offer what the journal has, narrowed by what is typed. */
const AFTER_JOURNAL = { needs: 'journal', nothing: 'Choose a journal first.', asks: true } as const;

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
      ask: (asked) => titled(this.within('journalCourt', 'courts', asked, 100)),
    },
    year: {
      ...YEAR,
      ...AFTER_JOURNAL,
      // The years alone are asked for by the journal under both its keys.
      ask: (asked) => {
        const narrowing: readonly Pair[] = [...asked.narrowing, ['journals', asked.needed]];
        return this.within('journalYears', 'years', { ...asked, narrowing }, 100);
      },
    },
    volume: {
      ...VOLUME,
      ...AFTER_JOURNAL,
      ask: (asked) => this.within('journalVolume', 'volume', asked, 20),
    },
    page: {
      label: 'Page No:',
      placeholder: 'Select Page No',
      key: 'page',
      ...AFTER_JOURNAL,
      ask: async (asked) =>
        mapped(await this.within('journalPage', 'pageNos', asked, 20), (pages) =>
          pages.filter(({ name }, at) => pages.findIndex((page) => page.name === name) === at),
        ),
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
    check: () => {
      if (this.form.value('journal')) return true;
      this.notices.presentLastingToast('Journal is Required', 'hide');
      return false;
    },
    open: () =>
      this.stack.push('EqualcitationdetailPage', {
        param1: this.form.value('page'),
        param2: this.form.value('court'),
        param3: this.form.value('year'),
        param4: this.form.value('journal'),
        param5: this.form.value('volume'),
      }),
  };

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
