/*
 * Calls the reference routes as a client would and follows what each list offers down to the cases
 * behind it. The first group runs for three accounts, and a citation offered to an account must
 * open for that same account. The later tests compare remarks, article texts and the latest
 * judgements, and see that an expired account is refused. Requests go through get, which types
 * every answer as one broad Reply.
 */
import { describe, expect, it } from 'vitest';
import { account, ask } from '../testing';
import { cases } from './cases';
import { latestCitations } from './latest';

type Row = Readonly<Record<string, string>>;
/**
 * The fields of several routes merged into one shape. A given answer fills only some of them and
 * nothing checks this at run time, so a test may read only what its own route sends.
 */
interface Reply {
  readonly err_code: string;
  readonly count: number;
  readonly LandmarkJudgment: readonly Row[];
  readonly remarks: readonly (readonly Row[])[];
  readonly citations: readonly Row[];
  readonly topicals: readonly Row[];
  readonly topical: { readonly citations: readonly Row[] };
  readonly articles: readonly Row[];
  readonly article: string;
  readonly years: readonly string[];
  readonly journal: readonly string[];
  readonly courts: readonly string[];
  readonly citation_orig: readonly string[];
  readonly headnote: string;
}
/**
 * The default account is looked up afresh on each call that names none.
 */
const get = (path: string, fields: Record<string, string> = {}, who = account('reader')) =>
  ask<Reply>(`GET ${path}`, fields, who);

describe.each(['reader', 'criminal', 'court'])('what %s is offered can be read', (name) => {
  const who = account(name);
  // The citation stands on both sides of the comparison so that a failure shows which one could
  // not be opened.
  const expectCase = async (citation: string) =>
    expect([citation, (await get('api/case/citation', { citation }, who)).err_code]).toEqual([
      citation,
      'success',
    ]);

  it('among the landmarks', async () => {
    const path = 'api/landmark/getLandmarkJudgment';
    const blocks = await Promise.all(
      ['0', '10', '50', '60'].map((offset) => get(path, { limit: '10', offset }, who)),
    );
    // The lengths fix the list at 57 landmarks: full blocks at 0 and 10, seven left at 50, and an
    // empty block, not an error, past the end at 60.
    expect(blocks.map((reply) => reply.LandmarkJudgment.length)).toEqual([10, 10, 7, 0]);
    for (const { citation, imagesPath } of blocks.flatMap((reply) => reply.LandmarkJudgment)) {
      await expectCase(citation);
      // The image is asked for with null in place of an account, unlike the case itself.
      expect((await ask<{ pdf: string }>(`GET ${imagesPath}`, {}, null)).pdf).toContain('<svg');
    }
  });

  it('under each remark', async () => {
    const [remarks] = (await get('api/remark', { limit: '100' }, who)).remarks;
    // The list ends with a remark whose key is empty; it leads to no cases and is passed over.
    for (const { key: remark } of remarks.filter(({ key }) => key)) {
      const { citations } = await get('api/remark/case', { remark, limit: '20', offset: '0' }, who);
      expect([remark, citations.length]).not.toEqual([remark, 0]);
      for (const { citation, affectedcitation } of citations) {
        await expectCase(citation);
        // Both ends of the pair must open, the case that made the remark and the one it was made
        // on.
        await expectCase(affectedcitation);
      }
    }
  });

  it('under each topic', async () => {
    const { topicals } = await get('api/topical', { q: '' }, who);
    for (const { id, word } of topicals) {
      const { topical } = await get('api/topical/full', { id, journals: '', offset: '0' }, who);
      // Tags are taken out of the word because it is compared whole with the topics of each case.
      const topic = word.replace(/<[^>]+>/g, '');
      expect(topical.citations.length).toBeGreaterThan(0);
      for (const row of topical.citations)
        expect(cases.find((found) => found.id === row['id'])?.topics).toContain(topic);
    }
  });

  it('from a year through journal and court to a citation', async () => {
    const { years } = await get('api/casesBrowse/years');
    // The sixth year of the list. It goes along unchanged through the next steps, while each
    // journal and its first court come from the reply before.
    const where = { years: years[5] };
    const { journal } = await get('api/casesBrowse/yearJournals', where, who);
    for (const journals of journal) {
      const { courts } = await get('api/casesBrowse/yearCourts', { journals, ...where }, who);
      const query = { courts: courts[0], journals, ...where };
      const found = await get('api/casesBrowse/yearCitations', query, who);
      expect(found.citation_orig[0]).toContain(years[5]);
      await expectCase(found.citation_orig[0]);
    }
  });
});

it('tells apart remarks that begin alike', async () => {
  const count = async (remark: string) => (await get('api/remark/case', { remark })).count;
  const [plain, double] = [
    await count('Affirmed'),
    await count('Affirmed & followed (law + facts)'),
  ];
  // Without this, a remark that found nothing would also pass as different from the other.
  expect(Math.min(plain, double)).toBeGreaterThan(0);
  expect(plain).not.toBe(double);
});

it('has a text for every article listed', async () => {
  const { articles } = await get('api/articles', { titleCount: '0' });
  const texts = await Promise.all(articles.map(({ id }) => get('api/articles/full', { id })));
  expect(Math.min(...texts.map(({ article }) => article.length))).toBeGreaterThan(500);
  // A set drops equal texts, so its size falls short as soon as two articles share one.
  expect(new Set(texts.map(({ article }) => article)).size).toBe(articles.length);
});

it('finds the latest judgements by their days', async () => {
  const { startdate, enddate, count } = latestCitations(10);
  expect((await get('api/search', { startdate, enddate, sortby: 'score' })).count).toBe(count);
});

it('keeps the landmarks from readers whose subscriptions have ended', async () => {
  const reply = await get('api/landmark/getLandmarkJudgment', {}, account('expired'));
  expect(reply.err_code).toBe('err_sub_100');
});
