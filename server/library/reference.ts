/*
 * Answers the requests for lists that lead a reader to cases, by remark, by topic or step by step
 * from a year, and gives the texts of articles. Lists of cases are first narrowed to what the
 * account may read; the years and the articles are the same for everybody. The shared cases stand
 * with the oldest first, so results are reversed to show the newest first, and counts are taken
 * before a block is cut out.
 */
import type { Account } from '../accounts';
import { refused } from '../http';
import { block } from '../listing';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { conditionsOf } from './conditions';
import { groups } from './facets';
import { topics } from './indexes';
import { escapeHtml } from './prose';
import { hostileMarkup } from './specimens';
import { articles } from './stock/articles';

export function remarkList(_: URLSearchParams, account: Account) {
  const remarks = groups.rmkdisplay.count(cases.filter(readableBy(account)));
  // Old registers left a remark without words behind.
  return { err_code: 'success', remarks: [[...remarks.map(({ key }) => ({ key })), { key: '' }]] };
}

/** Which judgement made a remark on which, the newest first. */
export function casesRemarked(query: URLSearchParams, account: Account) {
  // Compared whole with the remark of each precedent, so "Affirmed" does not also find longer
  // remarks that begin with it.
  const wanted = query.get('remark');
  const mayRead = readableBy(account);
  // A case yields one pair for each precedent with the remark, so one case may appear several
  // times. The account must be able to read both cases of a pair.
  const pairs = cases
    .filter(mayRead)
    .flatMap((found) =>
      found.precedents
        .filter(({ earlier, remark }) => remark === wanted && mayRead(earlier))
        .map(({ earlier }) => ({
          citation: found.citation,
          id: found.id,
          affectedcitation: earlier.citation,
          affectedcitationid: earlier.id,
        })),
    )
    .reverse();
  return {
    err_code: 'success',
    count: pairs.length,
    citations: block(pairs, query),
  };
}

export function casesOnTopic(query: URLSearchParams, account: Account) {
  // Number('') is 0 and would choose the first topic, so a missing or empty id becomes NaN. That
  // gives no topic, and no case is found.
  const topic = topics[Number(query.get('id') || NaN)];
  const found = readable(query, account).filter((one) => one.topics.includes(topic));
  const citations = block(found, query).map(({ id, citation }) => ({ id, citation }));
  return { err_code: 'success', count: found.length, topical: { citations } };
}

export function articleText(query: URLSearchParams) {
  // Ids count from 1: id 1 reads place 0. A missing id turns into 0, reads place -1 and is refused
  // like an id past the end.
  const article = articles[Number(query.get('id')) - 1];
  if (!article) return { err_code: refused };
  const text = article.paragraphs.map((paragraph) =>
    paragraph.startsWith('# ')
      ? `<h3>${escapeHtml(paragraph.slice(2))}</h3>`
      : `<p>${escapeHtml(paragraph)}</p>`,
  );
  // Added after the escaping above, so it reaches the reply as markup.
  if (article.category === 'Evidence') text.push(hostileMarkup);
  return { err_code: 'success', article: text.join('') };
}

/** The steps from a year to a citation; each reply is the one list, without a result code. */
export const browsing = {
  // The date begins with its year. The set keeps the order of the cases, which is why reversing
  // alone puts the newest year first.
  years: () => ({ years: different(cases.map(({ date }) => date.slice(0, 4))).reverse() }),
  yearJournals: (query: URLSearchParams, account: Account) => ({
    journal: different(readable(query, account).map(({ journal }) => journal.code)).sort(),
  }),
  yearCourts: (query: URLSearchParams, account: Account) => ({
    courts: different(readable(query, account).map(({ court }) => court.name)).sort(),
  }),
  yearCitations: (query: URLSearchParams, account: Account) => ({
    citation_orig: readable(query, account).map(({ citation }) => citation),
  }),
};

const different = (texts: readonly string[]) => [...new Set(texts)];

/** The cases of the query's journals, years and courts, the newest first. */
function readable(query: URLSearchParams, account: Account): readonly Case[] {
  const mayRead = readableBy(account);
  const meets = conditionsOf(query);
  // The filter makes a new array, so reversing it leaves the shared list of cases in its order.
  return cases.filter((found) => mayRead(found) && meets(found)).reverse();
}
