/*
 * Turns the words of a query into a test and a weight for each case. The texts are held in three
 * indexes (headnotes, whole texts, judgements alone), each built when first needed and then kept.
 * A search picks one index, splits the query into clauses and keeps the cases that meet all of
 * them; the weight comes from the headnotes whichever index was searched.
 */
import { cases, type Case } from './cases';
import { judgement } from './judgement';
import { escapeHtml } from './prose';
import { headnote } from './report';
import { TextIndex, wordsOf, type SearchType } from './text-index';

let prepared: { readonly headnotes: TextIndex; readonly wholeTexts: TextIndex } | undefined;

/** Reads the whole library once, which takes about half a second. */
export function prepareTexts() {
  if (prepared) return prepared;
  const headnotes = new TextIndex();
  const wholeTexts = new TextIndex();
  // An index is not told which case a text belongs to, yet matches looks it up by the case's
  // index. Every index must therefore be filled in the order of cases, with none left out.
  for (const found of cases) {
    const front = [
      found.citation,
      found.court.name,
      ...found.appellants,
      ...found.respondents,
      ...found.judges,
    ].map(escapeHtml);
    // The names were escaped because the headnote is HTML already, so all pieces can be read
    // alike.
    const notes = [...front, ...headnote(found)];
    headnotes.add(notes);
    wholeTexts.add([...notes, ...judgement(found)]);
  }
  prepared = { headnotes, wholeTexts };
  return prepared;
}

let judgementsAlone: TextIndex | undefined;

/** Few searches leave out the headnotes, so only the first of them prepares this. */
function judgementTexts(): TextIndex {
  if (judgementsAlone) return judgementsAlone;
  judgementsAlone = new TextIndex();
  for (const found of cases) judgementsAlone.add(judgement(found));
  return judgementsAlone;
}

// Words that a client does not mark either, since nearly every text holds them.
const stopWords = new Set('of to the a an on as not and is was in'.split(' '));
const searchTypes: readonly SearchType[] = ['all', 'any', 'phrase', 'not', 'proximity'];

/**
 * Functions rather than indexes, so that an index is built only once a search chooses it.
 */
type Parts = Readonly<Record<string, () => TextIndex>>;

const parts: Parts = {
  both: () => prepareTexts().wholeTexts,
  headnote: () => prepareTexts().headnotes,
};

/** One form has a key of its own for the part to search, and writes one of its values with a capital. */
const partsByKey: Readonly<Record<string, Parts>> = {
  field: { ...parts, Judgement: judgementTexts },
  searchfield: { ...parts, judgement: judgementTexts },
};

interface Clause {
  readonly text: string;
  readonly words: readonly string[];
  readonly type: SearchType;
}

export interface TextSearch {
  readonly matches: (found: Case) => boolean;
  readonly relevance: (found: Case) => number;
  /** The words searched, as the server understood them. */
  readonly reading: string;
}

const nothing: TextSearch = { matches: () => false, relevance: () => 0, reading: '' };

export function textSearch(query: URLSearchParams): TextSearch {
  // An empty value counts as missing here, so the next key or the default takes its place.
  const askedType = query.get('searchtype') || query.get('radiofilter') || 'all';
  const type = searchTypes.find((known) => known === askedType);
  const key = query.get('field') ? 'field' : 'searchfield';
  const index = partsByKey[key][query.get(key) || 'both']?.();
  // An unknown type or part finds nothing, whereas a query without words finds everything.
  if (!type || !index) return nothing;
  const distance = Number(query.get('proximity')) || 5;
  // A filterstring narrows the result, so its words are all required even when the type is "any"
  // or "not": "landlord" under "not" with the filter "brick" gives the cases with "brick" and
  // without "landlord". Clauses without words are dropped and set no condition.
  const clauses = [
    ...query.getAll('q').map((text) => clauseOf(text, type)),
    ...query
      .getAll('filterstring')
      .map((text) => clauseOf(text, type === 'phrase' ? 'phrase' : 'all')),
  ].filter(({ words }) => words.length > 0);
  const found = clauses.map((clause) => index.find(clause.words, clause.type, distance));
  // Words that must be absent can neither weigh a hit nor belong to the reading.
  const sought = clauses.filter((clause) => clause.type !== 'not');
  const words = [...new Set(sought.flatMap((clause) => clause.words))];
  const reading = sought.flatMap((clause) =>
    clause.type === 'phrase' ? [clause.text.trim()] : clause.words,
  );
  return {
    // With no clauses left, every is true for each case.
    matches: ({ index: text }) => found.every((texts) => texts.has(text)),
    relevance: ({ index: text }) => parts['headnote']().weight(text, words),
    reading: [...new Set(reading)].join(' AND '),
  };
}

function clauseOf(text: string, type: SearchType): Clause {
  const words = wordsOf(text);
  // Stop words are dropped, but a text made of nothing else, such as "to the", keeps them;
  // otherwise its clause would vanish and match everything. A phrase keeps all its words, repeats
  // included, because their order counts.
  const telling = words.filter((word) => !stopWords.has(word));
  return {
    text,
    type,
    words: type === 'phrase' || !telling.length ? words : [...new Set(telling)],
  };
}
