/*
 * Runs the facet picker against a stubbed server and checks the request it sends, the rows it
 * shows and the text with which it closes. Each test sets the server's answer first, then opens
 * the picker, and only then acts on the rendered page. The helpers share the page and fixture that
 * the latest opening left behind.
 */
import { TestBed, type ComponentFixture } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { beforeEach, expect, it, vi } from 'vitest';
import { MainServer, type Call } from '../../../providers/main-server';
import { Navigation } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import type { Read } from '../../../providers/reading';
import { SearchBox } from '../../../ui/search-box';
import { FacetPicker } from './facet-picker';
import type { PickerPage } from './pickers';

const get = vi.fn();
/**
 * The filters go through the picker's own read function, so its parsing of the reply is tested
 * along with the rest.
 */
const answer = (filters: object) =>
  get.mockImplementation(async (_path: string, { read }: { read: Read<unknown> }) => ({
    ok: true,
    reply: read({ filters }),
  }));
const close = vi.fn();
const presentAlert = vi.fn();
let page: HTMLElement;
let fixture: ComponentFixture<FacetPicker>;

beforeEach(() => {
  // The tests look at the first recorded call, which would otherwise belong to an earlier test.
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Overlays, useValue: { close } },
      { provide: Navigation, useValue: { active: () => Promise.resolve() } },
      { provide: Notices, useValue: { presentAlert } },
    ],
  });
});

async function open(pageName: PickerPage, params: object): Promise<void> {
  fixture = TestBed.createComponent(FacetPicker);
  for (const [name, value] of Object.entries({ pageName, ...params })) {
    // The inputs have to be set before the first change detection, because pageName is required
    // and ngOnInit already reads it.
    fixture.componentRef.setInput(name, value);
  }
  page = fixture.nativeElement;
  fixture.detectChanges();
  // The server has answered by then.
  await new Promise((resolve) => setTimeout(resolve));
  // A second pass is needed to render the rows that came with the answer.
  fixture.detectChanges();
}

const boxes = () => [...page.querySelectorAll('ion-checkbox')];
/**
 * Only the event is sent; the picker has to update its own state from it.
 */
const tick = (row: number, checked: boolean) =>
  boxes()[row].dispatchEvent(new CustomEvent('ionChange', { detail: { checked } }));
const press = (text: string) =>
  [...page.querySelectorAll('ion-button')].find((b) => b.textContent?.trim() === text)?.click();

it('answers what was ticked now, in the order of the ticks, and not what was in force', async () => {
  const courts = ['A & B', 'C', 'D'].map((key) => ({ key, count: 1 }));
  answer({ courts });
  // The encoded q comes out as "a&b" in one pair, and the limit of 10 is raised to 100, while the
  // court in force stays in the request.
  const url = '/api/search?q=a%26b&limit=10&courts=C&offset=0';
  await open('CourtModalPage', { url, data: [{ key: 'C', count: 1, isChecked: true }] });

  const { query } = get.mock.calls[0][1] as Call;
  expect(query?.map((pair) => pair.join('='))).toEqual([
    'q=a&b',
    'limit=100',
    'courts=C',
    'offset=0',
    'facetfield=ci_court',
  ]);
  expect(boxes().map(({ checked }) => checked)).toEqual([false, true, false]);

  // C is ticked but was not ticked here, so there is nothing to answer yet.
  press('Ok');
  expect(presentAlert).toHaveBeenCalledWith('No Court Selected', 'Select atleast one Court');
  expect(close).not.toHaveBeenCalled();

  // Court 0 is ticked, unticked and ticked again, which moves it behind D. Unticking C adds
  // nothing to the answer.
  tick(0, true);
  tick(2, true);
  tick(1, false);
  tick(0, false);
  tick(0, true);
  press('Ok');
  expect(close).toHaveBeenCalledWith('D&courts=A & B');
});

it('ignores blanks around the text searched for, and says when the server cut the list', async () => {
  // As many values as the limit of 100 count as a cut list; the 99 further down do not.
  const courts = Array.from({ length: 100 }, (_, i) => ({ key: `Court ${i}`, count: 1 }));
  answer({ courts });
  await open('CourtModalPage', { url: '/api/search?q=a&limit=10' });
  expect(page.textContent).toContain('Only the first 100 are listed.');
  fixture.debugElement.query(By.directive(SearchBox)).triggerEventHandler('settled', 'court 42 ');
  fixture.detectChanges();
  expect(boxes().map(({ textContent }) => textContent)).toEqual(['Court 42']);

  answer({ courts: courts.slice(1) });
  await open('CourtModalPage', { url: '/api/search?q=a&limit=10' });
  expect(page.textContent).not.toContain('Only the first');
});

it('asks for the citations of the subscribed journals, whatever the list searched for', async () => {
  localStorage.setItem('journal_url', 'sc&journal=hc');
  answer({});
  await open('CitationModalPage', {});
  const { query } = get.mock.calls[0][1] as Call;
  expect(query?.map((pair) => pair.join('=')).join('&')).toBe(
    'facetfield=citation_orig&journals=sc&journals=hc&limit=100&offset=0',
  );
});
