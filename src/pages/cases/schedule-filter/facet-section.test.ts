/*
 * Drives FacetSection through its inputs and a click on its heading, and reads the checkboxes it
 * renders, while the server's get is a mock. The tests cover which values are shown, when the
 * section asks the server for more, and what it offers while a search is pending, failed or
 * answered. The section has to be opened by the click before its names are compared.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it, vi } from 'vitest';
import { MainServer } from '../../../providers/main-server';
import { searchFacets } from '../search-reply';
import { FacetSection } from './facet-section';

/**
 * One mock serves all tests and beforeEach does not reset it, so the last test does that itself
 * before it counts calls.
 */
const get = vi.fn();

beforeEach(() => {
  TestBed.configureTestingModule({ providers: [{ provide: MainServer, useValue: { get } }] });
});

it('shows names as they are, all that is in force, and one more', async () => {
  // The first six of eight values are checked. All six must show, and 'I' as the one more, while
  // 'J' waits behind 'View More'. The first two names hold characters that HTML would read as
  // markup or an entity.
  const values = ['A &not B', 'C <i> D', 'E', 'F', 'G', 'H', 'I', 'J'].map((key, i) => ({
    key,
    count: 1,
    isChecked: i < 6,
  }));
  const fixture = TestBed.createComponent(FacetSection);
  const section = { kind: 'courts', heading: 'Courts', picker: 'CourtModalPage' };
  fixture.componentRef.setInput('section', section);
  fixture.componentRef.setInput('values', values);
  await fixture.whenStable();
  const page = fixture.nativeElement as HTMLElement;
  page.querySelector('ion-item')?.click();
  await fixture.whenStable();
  const names = [...page.querySelectorAll('ion-checkbox')].map((box) => box.textContent.trim());
  expect(names).toEqual(['A &not B', 'C <i> D', 'E', 'F', 'G', 'H', 'I']);
  expect(page.textContent).toContain('View More');
});

it('offers the others beside what is in force, also among search results', async () => {
  const courts = ['Supreme Court', 'High Court'].map((key) => ({ key, count: 7 }));
  get.mockResolvedValue({ ok: true, reply: searchFacets({ courts }) });
  const fixture = TestBed.createComponent(FacetSection);
  const section = { kind: 'courts', heading: 'Courts', picker: 'CourtModalPage' };
  fixture.componentRef.setInput('section', section);
  fixture.componentRef.setInput('values', [{ key: 'High Court', count: 7, isChecked: true }]);
  // The address is taken apart for the request: its path loses the leading slash, '%26' is decoded
  // to '&', and the facet's field is added to the query.
  fixture.componentRef.setInput('wider', '/api/search?q=a%26b');
  await fixture.whenStable();
  // Values alone cause no request; it is made once the reader opens the section.
  expect(get).not.toHaveBeenCalled();
  const page = fixture.nativeElement as HTMLElement;
  page.querySelector('ion-item')?.click();
  await fixture.whenStable();
  expect(get).toHaveBeenCalledWith(
    'api/search',
    expect.objectContaining({
      query: [
        ['q', 'a&b'],
        ['facetfield', 'ci_court'],
      ],
    }),
  );
  const shown = () =>
    [...page.querySelectorAll('ion-checkbox')].map((box) => [box.textContent.trim(), box.checked]);
  // The value in force comes first although the server lists it second, and it appears once, not
  // once from each source.
  const both = [
    ['High Court', true],
    ['Supreme Court', false],
  ];
  expect(shown()).toEqual(both);
  // Capitals make no difference to the search, so 'HIGH' finds 'High Court'.
  fixture.componentRef.setInput('searched', 'HIGH');
  await fixture.whenStable();
  expect(shown()[0]).toEqual(both[0]);
  // A text of nothing but blanks counts as no search, and both values are back.
  fixture.componentRef.setInput('searched', ' ');
  await fixture.whenStable();
  expect(shown()).toEqual(both);
});

it('looks for a text among all values, and offers none until they are there', async () => {
  const values = ['Supreme Court', 'Land Tribunal'].map((key) => ({ key, count: 7 }));
  let answer: (outcome: object) => void = () => undefined;
  // Leaves the latest request pending until the test calls answer, so that the state in between
  // can be looked at.
  get.mockReset().mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const fixture = TestBed.createComponent(FacetSection);
  const set = async (inputs: object) => {
    for (const [name, value] of Object.entries(inputs)) fixture.componentRef.setInput(name, value);
    await fixture.whenStable();
  };
  const section = { kind: 'courts', heading: 'Courts', picker: 'CourtModalPage' };
  await set({ section, values, address: '/api/search?q=a' });
  const page = fixture.nativeElement as HTMLElement;
  const names = () =>
    [...page.querySelectorAll('ion-checkbox')].map((box) => box.textContent.trim());
  page.querySelector('ion-item')?.click();
  await fixture.whenStable();
  expect(names()).toEqual(['Supreme Court', 'Land Tribunal']);
  expect(get).not.toHaveBeenCalled();

  // Typing alone neither narrows the list nor empties it; that happens once searched follows.
  await set({ typed: 'belmara' });
  expect(names()).toEqual(['Supreme Court', 'Land Tribunal']);
  await set({ searched: 'belmara' });
  // Neither value at hand contains the text, and the full list is still on its way.
  expect(names()).toEqual([]);
  // A failure tells its reason and leaves the list empty, rather than bringing back values that do
  // not match.
  answer({ ok: false, failure: { kind: 'offline', text: '' } });
  await vi.waitFor(() => expect(page.textContent).toContain('No Internet Connection'));
  expect(names()).toEqual([]);
  // Without a search the values from the input return and the message of the failure goes.
  await set({ typed: '', searched: '' });
  expect(names()).toEqual(['Supreme Court', 'Land Tribunal']);
  expect(page.textContent).not.toContain('No Internet Connection');

  await set({ typed: 'belmara', searched: 'belmara' });
  const courts = [...values, { key: 'High Court Of Belmara', count: 1 }];
  answer({ ok: true, reply: searchFacets({ courts }) });
  await vi.waitFor(() => expect(names()[0]).toBe('High Court Of Belmara'));
  // One call for the search that failed and one for its repetition: a failure is not kept as the
  // answer, and clearing the text asks for nothing.
  expect(get).toHaveBeenCalledTimes(2);
});
