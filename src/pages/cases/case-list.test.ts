/*
 * Mounts the case list inside a small host page, with the server and navigation replaced by stubs,
 * to check the path from configuration to rows and on to an opened case. The host supplies its own
 * row template and a configuration that depends on a signal. Setting that signal must therefore
 * start a second search without remounting the list.
 */
import { Component, computed, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { expect, it, vi } from 'vitest';
import { MainServer } from '../../providers/main-server';
import { Navigation } from '../../providers/navigation';
import { Notices } from '../../providers/notices';
import { Overlays } from '../../providers/overlays';
import { CaseList } from './case-list';
import type { CaseListConfig } from './list-config';
import { searchReply } from './search-reply';

@Component({
  imports: [CaseList],
  template: `
    <case-list [config]="config()">
      <ng-template let-row> <b>Judges:</b> {{ row.judges }} </ng-template>
    </case-list>
  `,
})
class CasesByJudge {
  readonly judge = signal('A');
  readonly config = computed((): CaseListConfig => ({
    empty: this.judge(),
    found: 'Found total ',
    // Reads the signal only when a query is built; it is the read in `empty` that makes `config`
    // depend on `judge`.
    pairs: ({ offset }) => [
      ['judge', this.judge()],
      ['offset', offset],
    ],
  }));
}

it('shows a page’s own rows, each of which opens its case as a whole', async () => {
  const push = vi.fn();
  const cases = ['A', 'B'].map((id) => ({
    id,
    citation_orig: `Case ${id}`,
    judges: [`Judge ${id}`],
  }));
  // Gives the same two cases whatever the query, so the second search also ends with two rows.
  const get = vi.fn(async () => ({ ok: true, reply: searchReply({ count: 2, cases }) }));
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Navigation, useValue: { active: () => Promise.resolve({ push }) } },
      { provide: Notices, useValue: { presentLoading: () => () => undefined } },
      { provide: Overlays, useValue: {} },
    ],
  });
  const fixture = TestBed.createComponent(CasesByJudge);
  const page = fixture.nativeElement as HTMLElement;
  // Lets the later signal change reach the list without a call to `detectChanges`.
  fixture.autoDetectChanges();
  await vi.waitFor(() =>
    expect(page.querySelector('ion-title')?.textContent).toBe('Found total 2 of 2'),
  );

  // Clicks within the second projected row, hence `param4: 1` below; the whole list goes along as
  // `param3`.
  [...page.querySelectorAll('b')][1].click();
  await vi.waitFor(() => expect(push).toHaveBeenCalled());
  const list = [
    { name: 'Case A', id: 'A' },
    { name: 'Case B', id: 'B' },
  ];
  expect(push).toHaveBeenCalledWith(
    'ExploreDetails',
    expect.objectContaining({ param1: 'B', param2: 'Case B', param3: list, param4: 1 }),
  );

  // Another configuration is another search.
  fixture.componentInstance.judge.set('B');
  // The call count proves the new search, as the rows look the same before and after.
  await vi.waitFor(() => expect(get).toHaveBeenCalledTimes(2));
  await vi.waitFor(() => expect(page.querySelectorAll('b')).toHaveLength(2));
});
