/*
 * Answers list queries over the library: judges, advocates, topics, articles, dictionary words and
 * maxims. The first three gather names from the cases that `readableBy` lets the account read, so
 * their rows and counts depend on the account. Apart from the articles, names pass through
 * `matching` and only then through `block`, so `count` tells how many matched and not how many
 * rows come back.
 */
import type { Account } from '../accounts';
import { alphabetical, block } from '../listing';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { hostileMarkup } from './specimens';
import { articles } from './stock/articles';
import { dictionary } from './stock/dictionary';
import { maxims } from './stock/maxims';
import { holding } from './suggest';

export function judgeIndex(query: URLSearchParams, account: Account) {
  // A judge of several readable cases yields several pairs, and the map keeps the last, so the
  // designation comes from the latest such case in the order of `cases`.
  const designations = new Map(
    cases
      .filter(readableBy(account))
      .flatMap((found) => found.judges.map((judge) => [judge, designationIn(found)] as const)),
  );
  const names = matching(designations.keys(), query);
  const judges = block(names, query).map((judge) => ({
    judge,
    designation: designations.get(judge),
  }));
  return { err_code: 'success', count: names.length, judges };
}

export function advocateIndex(query: URLSearchParams, account: Account) {
  const readable = cases.filter(readableBy(account));
  const names = matching(
    readable.flatMap(({ advocates }) => advocates),
    query,
  );
  return {
    err_code: 'success',
    count: names.length,
    advocates: block(names, query),
  };
}

/** All topics of the library; their places are their ids. */
export const topics = [...new Set(cases.flatMap((found) => found.topics))].sort(alphabetical);

/** A heading that is printed in italics. */
const foreignTopic = 'Natural justice';

export function topicIndex(query: URLSearchParams, account: Account) {
  const readable = cases.filter(readableBy(account));
  const words = matching(
    readable.flatMap((found) => found.topics),
    query,
  );
  // The id is looked up in the full `topics`, not in `words`, so it stays the same whatever the
  // query or account: the third topic of the library has id 2 even as the only match.
  const topicals = block(words, query).map((topic) => ({
    id: String(topics.indexOf(topic)),
    word: topic === foreignTopic ? `<i>${topic}</i>` : topic,
  }));
  return { err_code: 'success', count: words.length, topicals };
}

export function articleIndex(query: URLSearchParams) {
  const holds = holding(query.get('q') ?? '');
  // Numbered before the filter, so an id is the article's place in the stock plus one: if only the
  // third article matches, its id is still 3.
  const found = articles
    .map(({ title, category, author }, index) => ({
      id: String(index + 1),
      title,
      category,
      author,
    }))
    .filter(({ title, category, author }) => holds(`${title} ${category} ${author}`));
  // Clients ask for all articles and say in `titleCount` how many they have.
  const have = new URLSearchParams({ offset: query.get('titleCount') ?? '' });
  // Only the offset is handed on here; other parameters of the query do not reach `block`.
  return { err_code: 'success', count: found.length, articles: block(found, have) };
}

export function dictionaryIndex(query: URLSearchParams) {
  const found = matching(Object.keys(dictionary), query);
  const words = block(found, query).map((word) => ({
    word,
    desc: `<p>${dictionary[word]}</p>${word === 'Hostile witness' ? hostileMarkup : ''}`,
  }));
  return { err_code: 'success', count: found.length, words };
}

export function maximIndex(query: URLSearchParams) {
  const found = matching(Object.keys(maxims), query);
  const rows = block(found, query).map((word) => {
    const [meaning, use] = maxims[word];
    return { word, desc: `<p><b>${meaning}</b></p><p>${use}</p>` };
  });
  return { err_code: 'success', count: found.length, maxims: rows };
}

/** The different texts that hold the words searched, in alphabetical order. */
const matching = (texts: Iterable<string>, query: URLSearchParams) =>
  [...new Set(texts)].filter(holding(query.get('q') ?? '')).sort(alphabetical);

/**
 * There is no default, so a new rank needs a case here, or the designation would be undefined.
 */
function designationIn({ court }: Case): string {
  switch (court.rank) {
    case 'supreme':
      return 'Judge, Supreme Court';
    case 'high':
      return `Judge, High Court of ${court.state}`;
    case 'tribunal':
      return `Member, ${court.name}`;
  }
}
