import { TestBed } from '@angular/core/testing';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MainServer, type Call } from '../../../providers/main-server';
import { searchFacets } from '../search-reply';
import { YearRange } from './year-range';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('counts once the knobs rest, in place of the years in force; only the latest answer shows', async () => {
  // Each request leaves its resolve function here, so the test can answer the requests in an order
  // of its own.
  const answers: ((reply: object) => void)[] = [];
  const get = vi.fn(() => new Promise((resolve) => answers.push(resolve)));
  TestBed.configureTestingModule({ providers: [{ provide: MainServer, useValue: { get } }] });
  const fixture = TestBed.createComponent(YearRange);
  // The value holds an encoded '&': it must reach the query as 'a&b' and not split into two pairs.
  const url = '/api/search?q=a%26b&startyear=1990&endyear=2005&limit=10';
  fixture.componentRef.setInput('dates', { startdate: 1950, enddate: 2020, url });
  const screen = fixture.nativeElement as HTMLElement;
  // Moves the knobs, lets the effect run through detectChanges and then lets the given
  // milliseconds pass.
  const move = async (lower: number, upper: number, rest: number) => {
    const detail = { value: { lower, upper } };
    screen.querySelector('ion-range')?.dispatchEvent(new CustomEvent('ionChange', { detail }));
    fixture.detectChanges();
    await vi.advanceTimersByTimeAsync(rest);
  };
  fixture.detectChanges();
  expect(screen.textContent).toContain('Apply 1990–2005');

  // A rest of 900 is shorter than the pause of 1000, so the next move cancels this count and only
  // two of the three moves are asked for.
  await move(1960, 2000, 900);
  await move(1970, 2000, 1000);
  await move(1980, 2000, 1000);
  const asked = get.mock.calls as unknown as [string, Call][];
  expect(asked.map(([, { query }]) => query?.map((pair) => pair.join('=')).join())).toEqual([
    'q=a&b,limit=10,endyear=2000,startyear=1970',
    'q=a&b,limit=10,endyear=2000,startyear=1980',
  ]);

  // The later request is answered first; the 99 that follows belongs to the earlier one and must
  // not replace the 7.
  answers[1]({ ok: true, reply: { count: 7 } });
  await vi.advanceTimersByTimeAsync(0);
  answers[0]({ ok: true, reply: { count: 99 } });
  await vi.advanceTimersByTimeAsync(0);
  fixture.detectChanges();
  expect(screen.querySelector('p')?.textContent.trim().replace(/\s+/g, ' ')).toBe(
    'Selected From 1980 To 2000 Year Found Cases 7',
  );
  expect(screen.querySelector('ion-spinner')).toBeNull();
});

it('offers the years that the search has without its range, and nothing where there is one year', async () => {
  const dates = { startdate: 1950, enddate: 2020 };
  const get = vi.fn(() => Promise.resolve({ ok: true, reply: searchFacets({ dates }) }));
  TestBed.configureTestingModule({ providers: [{ provide: MainServer, useValue: { get } }] });
  const fixture = TestBed.createComponent(YearRange);
  const screen = fixture.nativeElement as HTMLElement;
  const url = '/api/search?q=a&endyear=1990&startyear=1990';
  fixture.componentRef.setInput('dates', { startdate: 1990, enddate: 1990, url });
  fixture.detectChanges();
  // With 1990 at both ends there is nothing to choose between, and without a wider address nothing
  // is loaded either.
  expect(screen.textContent.trim()).toBe('');
  expect(get).not.toHaveBeenCalled();

  const narrowed = TestBed.createComponent(YearRange);
  narrowed.componentRef.setInput('dates', { startdate: 1990, enddate: 1990, url });
  narrowed.componentRef.setInput('wider', '/api/search?q=a');
  narrowed.detectChanges();
  await vi.advanceTimersByTimeAsync(0);
  narrowed.detectChanges();
  expect(get).toHaveBeenCalledWith('api/search', expect.objectContaining({ query: [['q', 'a']] }));
  const range = (narrowed.nativeElement as HTMLElement).querySelector('ion-range');
  // The ends come from the wider reply, the knobs from the years in the list's own address.
  expect([range?.min, range?.max, range?.value]).toEqual([
    1950,
    2020,
    { lower: 1990, upper: 1990 },
  ]);
});
