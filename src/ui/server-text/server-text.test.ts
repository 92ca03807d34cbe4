/*
 * Renders server HTML through the component and checks its links, marked words and piecewise
 * insertion. Navigation is replaced by a stub whose `active` resolves to an object with a `push`
 * spy, so a page opened in the app shows up as a recorded call. Each test gets its text and a
 * `tap` helper from `show`.
 */
import { TestBed } from '@angular/core/testing';
import { searchPattern } from '../../providers/highlight';
import { Navigation } from '../../providers/navigation';
import { ServerText } from './server-text';

describe('ServerText', () => {
  /** The text as it stands on the page, and what its links open. */
  async function show(html: string, search = '') {
    const push = vi.fn();
    const active = async () => ({ push });
    // The stub has to be registered before the component is created, as the test bed takes no
    // providers after that.
    TestBed.configureTestingModule({ providers: [{ provide: Navigation, useValue: { active } }] });
    const fixture = TestBed.createComponent(ServerText);
    fixture.componentRef.setInput('html', html);
    fixture.componentRef.setInput('marks', searchPattern(search, false));
    await fixture.whenStable();
    const text = fixture.nativeElement as HTMLElement;
    const tap = async (words: string) => {
      // Elements come in document order, parents before their children, so the last match is the
      // innermost one with exactly these words. The click then bubbles up to whatever link
      // surrounds it.
      const found = [...text.querySelectorAll<HTMLElement>('*')]
        .filter((element) => element.textContent === words)
        .at(-1);
      found!.click();
      await fixture.whenStable();
      return push.mock.calls;
    };
    return { text, tap };
  }

  // Builds the expected list of `push` calls, here a single one: `page('ActDetails', 'X', 'act')`
  // gives `[['ActDetails', { param1: 'act', param2: 'X' }]]`, and without a third argument
  // `param1` is left out altogether.
  const page = (page: string, ...[param2, param1]: string[]) => [
    [page, param1 ? { param1, param2 } : { param2 }],
  ];

  // Each row pairs a link with the calls that a tap on it must cause; an empty list means that
  // nothing opens. In the citations `+` and `%26` must arrive unchanged, while `&amp;` is read as
  // `&`.
  it.each([
    ['<i class="act-link">Rent &amp; Case Act</i>', page('ActDetails', 'Rent & Case Act', 'act')],
    [
      '<a href="indexes/act?q=Rent &amp; Case Act s 3">Rent &amp; Case Act</a>',
      page('SectionDetailsPage', 'Rent & Case Act s 3', 'section'),
    ],
    [
      '<b class="cit-link" data-cit="1999 (1) A+B 7">Rent &amp; Case Act</b>',
      page('RemarkCitationDetails', '1999 (1) A+B 7'),
    ],
    [
      '<a target="_blank" href="cases?citation=1999 (1) A%26B 7">Rent &amp; Case Act</a>',
      page('RemarkCitationDetails', '1999 (1) A%26B 7'),
    ],
    ['<a href="elsewhere">Rent &amp; Case Act</a>', []],
    ['<a href="//x.example/a">Rent &amp; Case Act</a>', []],
    [`<a href="${location.origin}/a">Rent &amp; Case Act</a>`, []],
  ])('opens %s in the app with its marked words plain', async (html, opened) => {
    const { text, tap } = await show(`<p>The ${html} applies.</p>`, 'case AND rent');
    // The marks come in the order of the text, not of the search, and `AND` joins the words
    // without being marked itself.
    expect([...text.querySelectorAll('.highlight')].map((mark) => mark.textContent)).toEqual([
      'Rent',
      'Case',
    ]);
    expect(text.querySelector('[href]')).toBeNull();
    // The tap lands on a mark inside the link, so marking must not cut the words off from what
    // they open.
    expect(await tap('Case')).toEqual(opened);
  });

  it('opens an address of the web outside the app', async () => {
    const { text, tap } = await show('<a target="_top" href="https://x.example/a">Site</a>');
    const { href, target, rel } = text.querySelector('a')!;
    expect([href, target, rel]).toEqual(['https://x.example/a', '_blank', 'noopener noreferrer']);
    // No `push` is recorded, since the link is left to the browser.
    expect(await tap('Site')).toEqual([]);
  });

  it('opens the innermost of two links, once', async () => {
    const { tap } = await show(
      '<span class="act-link">Act <span class="cit-link" data-cit="C">here</span></span>',
    );
    // The click on the inner link also bubbles through the outer one, which must not add a second
    // call.
    expect(await tap('here')).toEqual(page('RemarkCitationDetails', 'C'));
  });

  it('brings in a long text whole, in order and inside its wrappers', async () => {
    // Each paragraph has 206 to 208 characters, about 83,000 in all, so the `div` is far longer
    // than one piece of 8,000 and its paragraphs arrive some 39 at a time.
    const paragraphs = Array.from(
      { length: 400 },
      (_, i) => `<p>${i}. ${'word '.repeat(40)}end</p>`,
    );
    const { text } = await show(
      `<!-- from the archive --> <h3>Text</h3> <div lang="hi">${paragraphs.join('')}</div> <p>Last</p>`,
      'end',
    );
    // Checked before the rest has come in; without this, inserting everything at once would pass
    // too.
    expect(text.querySelectorAll('p').length).toBeLessThan(100);
    await vi.waitFor(() => expect(text.ariaBusy).toBe('false'), 5000);
    // The selector finds paragraphs only inside the copied wrapper, so this also proves that
    // `lang` was kept.
    const numbers = [...text.querySelectorAll('[lang] p')].map((p) => parseInt(p.textContent));
    expect(numbers).toEqual(paragraphs.map((_, i) => i));
    expect(text.querySelectorAll('.highlight')).toHaveLength(paragraphs.length);
    expect(text.textContent.trim()).toMatch(/^Text .* Last$/);
  });

  it('parts no sentence', async () => {
    // 17 characters, 2,000 times over, make 34,000 without a place to part. The first piece
    // therefore runs past its usual length up to the `<br>`, and the second starts with the words
    // after it.
    const sentence = 'A <i>long</i> sentence, ';
    const { text } = await show(`${sentence.repeat(2000)}<br>and ${sentence.repeat(10)}`);
    await vi.waitFor(() => expect(text.ariaBusy).toBe('false'), 5000);
    expect(
      [...text.querySelectorAll('.piece')].map((piece) => piece.textContent.slice(0, 5)),
    ).toEqual(['A lon', 'and A']);
  });
});
