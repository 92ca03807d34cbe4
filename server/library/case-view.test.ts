/*
 * Tests reading a case and fetching its PDF through the routes, against the generated library.
 * Cases are chosen by their properties and not by fixed ids, so the tests hold as long as the
 * library has a case of each kind. The PDF tests use up downloads and make payments, which is
 * state that outlives a request.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { Account } from '../accounts';
import { refused } from '../http';
import { takePayment } from '../purchase/payments';
import { account, ask } from '../testing';
import { cases } from './cases';
import { dailyLimit } from './downloads';
import { judgement } from './judgement';
import { plainText } from './prose';
import { resetLibrary } from './routes';
import { longCase } from './specimens';
import { wordsOf } from './text-index';

// The test of the daily limit needs its downloads unused, though the test before it fetches two
// PDFs.
beforeEach(resetLibrary);

/**
 * Gathers the fields of several answers; a refusal, for one, holds nothing but `err_code`.
 */
interface Reply {
  readonly err_code: string;
  readonly headnote: string;
  readonly judgement: string;
  readonly citation: readonly string[];
  readonly postParams: { readonly reference_no: string };
  readonly pdf: string;
}

const get = (path: string, fields: Record<string, string>, who?: Account) =>
  ask<Reply>(`GET ${path}`, fields, who);

describe('a case', () => {
  // The tests below need a case with other citations to look it up by and several precedents to
  // link to.
  const linked = cases.find(
    ({ precedents, equivalent, journal }) =>
      precedents.length > 1 && equivalent.length && journal.code === 'sc',
  );
  if (!linked) throw new Error('The library has no linked case');

  it('is found by its id and by each of its citations', async () => {
    const byId = await get('api/case', { id: linked.id });
    expect(byId).toMatchObject({
      err_code: 'success',
      id: linked.id,
      citation_orig: linked.citation,
    });
    for (const citation of [linked.citation, ...linked.equivalent]) {
      expect(await get('api/case/citation', { citation })).toEqual(byId);
    }
    expect((await get('api/citation/equal', { id: linked.id })).citation).toEqual(
      linked.equivalent,
    );
  });

  it('links only to cases and sections that are there', async () => {
    const { headnote } = await get('api/case', { id: linked.id });
    // A precedent appears either as a link or as a `data-cit` mark. Only one of the two groups
    // matches each time, hence the `??`.
    const citations = [...headnote.matchAll(/cases\?citation=([^"]+)|data-cit="([^"]+)"/g)].map(
      ([, link, mark]) => link ?? mark,
    );
    expect(citations).toHaveLength(linked.precedents.length);
    for (const citation of citations) {
      // `caseView` looks for the case before it looks at subscriptions, so err_not_subscribed also
      // proves that the case exists.
      expect((await get('api/case/citation', { citation })).err_code).toMatch(
        /^(success|err_not_subscribed)$/,
      );
    }
    expect(headnote).toContain(
      `indexes/act?q=${linked.acts[0].act.name.replace('&', '&amp;')} s ${linked.acts[0].sections[0]}`,
    );
  });

  it('stays closed to those who have not subscribed to its journal', async () => {
    // If the library had no such case, the empty id would be answered with `refused` and the test
    // would fail instead of passing by chance.
    const closed = cases.find(({ journal }) => journal.code === 'wub');
    expect(await get('api/case', { id: closed?.id ?? '' })).toEqual({
      err_code: 'err_not_subscribed',
    });
  });

  it('may be short or fill a volume', () => {
    // Renders every fourth case. `longCase` is left out because it would meet the upper bound by
    // itself.
    const texts = cases
      .filter((found) => found !== longCase && found.index % 4 === 0)
      .map((found) => judgement(found).join(''))
      .sort((one, other) => one.length - other.length);
    // The ends are picked by length in characters and only then counted in words.
    const [shortest, longest] = [texts[0], texts[texts.length - 1]].map(
      (text) => wordsOf(plainText(text)).length,
    );
    expect(shortest).toBeLessThan(700);
    expect(longest).toBeGreaterThan(9_000);
  });

  it('can be about a megabyte long', async () => {
    // Inside this test `judgement` is the text of the reply and hides the imported function.
    const { judgement } = await get('api/case', { id: longCase.id });
    expect(judgement.length).toBeGreaterThan(900_000);
  });
});

describe('PDF', () => {
  const shortCase = cases.find(({ journal }) => journal.code === 'sc') ?? longCase;

  it('is a sound file in one or two columns', async () => {
    for (const type of ['pdf', 'twocolumn']) {
      const { pdf } = await get('api/case/pdf', { id: longCase.id, type });
      expect(pdf.startsWith('%PDF-')).toBe(true);
      // The number after `startxref` is the offset at which the cross-reference table begins.
      const [, table] = pdf.match(/startxref\n(\d+)/) ?? [];
      // Entries in use end in "n". The free entry at the head of the table ends in "f" and is
      // passed over, so the first start found belongs to object 1.
      const starts = [...pdf.slice(Number(table)).matchAll(/^(\d{10}) 00000 n/gm)].map(
        ([, start]) => Number(start),
      );
      // Offsets count bytes, so this relies on the reply holding one character for each byte.
      starts.forEach((start, index) =>
        expect(pdf.slice(start).startsWith(`${index + 1} 0 obj`)).toBe(true),
      );
    }
  });

  it('ends at the daily limit, for each account by itself', async () => {
    const fields = { id: shortCase.id, type: 'pdf' };
    for (let count = 0; count < dailyLimit; count++)
      expect(await get('api/case/pdf', fields)).toHaveProperty('pdf');
    // The limit is used up by now; the next line shows that another account still has its own.
    expect(await get('api/case/pdf', fields)).toEqual({ err_code: refused });
    expect(await get('api/case/pdf', fields, account('criminal'))).toHaveProperty('pdf');
  });

  it('must be paid for on a free trial', async () => {
    const trial = account('trial');
    const fields = { id: shortCase.id, type: 'pdf' };
    const { postParams } = await get('api/case/pdf/download/price', fields, trial);
    // Asking for the price yields a reference number but does not yet open the PDF.
    expect(await get('api/case/pdf', fields, trial)).toEqual({ err_code: refused });
    const { reference_no } = postParams;
    // Ties a payment to that reference; an id that no payment produced must be turned down.
    const confirm = (paymentId: string) =>
      ask('POST opi/transaction/pdf_download_price', { reference_no, paymentId });
    expect(await confirm('invented')).toEqual({ err_code: 'error' });
    expect(await confirm(takePayment(59))).toEqual({ err_code: 'SUCCESS' });
    // The `<=` asks once more than the daily limit, so a PDF that was paid for is shown not to be
    // held to it.
    for (let count = 0; count <= dailyLimit; count++)
      expect(await get('api/case/pdf', fields, trial)).toHaveProperty('pdf');
  });
});
