/*
 * Sets up a citation search in which the journal comes first and the other lists depend on it.
 * Each list asks the citation service through lookUp, adding what SearchScope supplies and the
 * choices that narrow it. CitationForm draws the lists, calls open on submitting and remembers the
 * search when open answers true.
 */
import { Component, inject } from '@angular/core';
import { mapped, type Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { SearchScope } from '../../../providers/search-scope';
import { CitationForm, type CitationSearch } from '../citation-form';
import {
  citationLookUp,
  COURT,
  JOURNAL,
  NO_PREVIOUS,
  titled,
  VOLUME,
  YEAR,
} from '../citation-picks';
import { PickForm, type Pick } from '../pick-form';

/** Finds reports by where they stand: journal, court, year, volume and page. */
@Component({
  selector: 'page-citationindex',
  imports: [CitationForm],
  template: `<citation-form home [search]="search" />`,
})
export class CitationIndex {
  /**
   * Created in a field initialiser because citationLookUp calls inject(), and placed before form,
   * whose lookups use it.
   */
  private readonly lookUp = citationLookUp();
  private readonly scope = inject(SearchScope);
  private readonly stack = ownStack();

  private readonly form = new PickForm({
    journal: {
      ...JOURNAL,
      ask: async () => {
        const found = await this.lookUp('journal', 'journal', [
          ['limit', 20],
          ['searchIn', 'both'],
          ...this.scope.packages,
          ...this.scope.courtIds,
          ...this.scope.token,
        ]);
        // Sorts a copy, as the list received is read-only. The comparison goes by character code,
        // so capitals come before small letters.
        return mapped(found, (journals) =>
          [...journals].sort((one, other) => (one.name < other.name ? -1 : 1)),
        );
      },
    },
    court: {
      ...COURT,
      sends: 'getcourt',
      needs: 'journal',
      without: ['Wubrand', 'Tavrel Kefeldt', 'Pennex'],
      nothing: 'There are no courts to choose without a journal, and some journals have none.',
      // titled keeps the server's spelling in getcourt and changes only the name shown; sends
      // above picks getcourt, so the query carries the original spelling.
      ask: ({ narrowing }) =>
        titled(
          this.lookUp('court', 'courts', [
            ['field', 'courts'],
            ...narrowing,
            ['limit', 100],
            ['searchIn', 'both'],
            ['sortby', 'appeal_dod'],
            ['sortorder', 'desc'],
            ...this.scope.packages,
            ...this.scope.courtIds,
            ...this.scope.token,
          ]),
        ),
    },
    year: {
      ...YEAR,
      needs: 'journal',
      narrowedBy: ['court', 'journal', 'volume'],
      nothing: 'Choose a journal first.',
      // Year and volume narrow each other: a chosen volume limits the years offered here, and a
      // chosen year limits the volumes below.
      ask: ({ narrowing }) => this.within('year', 'years', narrowing),
    },
    volume: {
      ...VOLUME,
      needs: 'journal',
      without: ['Tavrel Online', 'Pennex', 'Tavrel High Courts'],
      hides: true,
      narrowedBy: ['court', 'journal', 'year'],
      nothing: 'Choose a journal first.',
      ask: ({ narrowing }) => this.within('volume', 'volumes', narrowing),
    },
  } satisfies Record<string, Pick>);

  /**
   * The page number has no pattern, so searching is possible with the field empty. As it is a
   * number, ' 12 ' is trimmed to '12' before it is sent and remembered.
   */
  protected readonly search: CitationSearch = {
    title: 'Citation Index Search',
    form: this.form,
    text: { label: 'Page No:', placeholder: 'Enter page number', isNumber: true },
    recalled: {
      journal: 'cijournal',
      court: 'cicourt',
      volume: 'civolume',
      year: 'ciyear',
      text: 'cipgno',
    },
    ...NO_PREVIOUS,
    open: (page) => this.open(page),
  };

  /** A search without a journal is kept all the same, so that it can be brought back and completed. */
  private async open(page: string): Promise<boolean> {
    const { form } = this;
    if (!form.value('journal')) {
      window.alert('Please Select Journal');
      // True makes CitationForm remember the search although no page was opened.
      return true;
    }
    // When this answers false, CitationForm stops and remembers nothing.
    return this.stack.push('Citationindexdetail', {
      param1: page,
      param2: form.value('court'),
      param3: form.value('year'),
      param4: form.value('journal'),
      param5: form.value('volume'),
    });
  }

  /**
   * Shared by year and volume. Unlike the journal and court lookups, it does not send the scope's
   * court ids.
   */
  private within(path: string, name: string, narrowing: readonly Pair[]) {
    return this.lookUp(path, name, [
      ...narrowing,
      ['limit', 100],
      ['searchIn', 'both'],
      ...this.scope.packages,
      ...this.scope.token,
    ]);
  }
}
