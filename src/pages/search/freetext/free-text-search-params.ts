/*
 * Flattens the conditions of a free-text search into the text parameters that a result list is
 * opened with. Courts, years and the act each pass through joined, which returns a key and its
 * values as two parameters; the journals are joined without a leading key.
 */
import type { CourtYears } from '../court-years';
import type { JournalChoice } from '../journal-choice';
import type { Suggestion } from '../suggest';

/** What the result list is opened with: each condition as its key and its values, joined by that key. */
export function freeTextSearchParams(
  searchtext: string,
  journals: JournalChoice,
  { courts, from, to, several }: CourtYears,
  act: Suggestion | undefined,
) {
  const [courtype, ac] = joined(
    '&courts=',
    courts().map(({ getcourname }) => getcourname),
  );
  const [fromtype, fy] = joined('&startyear=', from().map(nameOf));
  const [totype, ty] = joined('&endyear=', to().map(nameOf));
  const [multiyear, my] = joined('&multiyear=', several().map(nameOf));
  // An act is at most one, yet goes in as a list so that its absence gives two empty texts like
  // any other condition.
  const [acttype, actName] = joined('&actName=', act ? [act.name] : []);
  return {
    searchtext,
    serachvaluess: '&q=',
    courtype,
    ac,
    fromtype,
    fy,
    totype,
    ty,
    searchtype: '&searchtype=',
    radiovalue: 'all',
    num: '5',
    journaltype: '&journal=',
    journalschecked: journals.lastCodes().join('&journal='),
    multiyear,
    my,
    packagetype: '',
    package: '',
    acttype,
    act: actName,
    jour: journals.codes().join('&journal='),
  };
}

export type FreeTextSearchParams = Readonly<ReturnType<typeof freeTextSearchParams>>;

const nameOf = ({ name }: Suggestion): string | number => name;

/**
 * With '&startyear=' and the values 2019 and 2020 this gives '&startyear=' and
 * '2019&startyear=2020', so the key followed by the values reads as one piece of a query. Without
 * values the key is dropped too.
 */
function joined(key: string, values: readonly (string | number)[]): readonly [string, string] {
  return values.length ? [key, values.join(key)] : ['', ''];
}
