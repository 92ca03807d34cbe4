/*
 * Answers a search with one page of rows, the facets and a list of citations. Cases pass three
 * tests (access, words, conditions), and the hits stay in the order of the library, oldest first.
 * Sorting works on a copy, because the range of years is read from the ends of the hits. Count and
 * facets cover all hits, not just the page shown.
 */
import type { Account } from '../accounts';
import { dayFirst } from '../calendar';
import { block, wholeNumber } from '../listing';
import { readableBy } from './access';
import { cases, yearOf, type Case } from './cases';
import { conditionsOf } from './conditions';
import type { FacetValue } from './facet';
import { groups, type Group } from './facets';
import { shortNotes } from './report';
import { textSearch } from './search-text';

const usualSize = 10;
/** How many values a group holds when it is not the one asked for. */
const shownValues = 10;
/** Whatever page is asked for, the first hits can be bookmarked together. */
const mostCitations = 100;
/**
 * These groups are given with all their values, whatever the limit.
 */
const wholeGroups: readonly Group[] = ['journals', 'benches'];
/**
 * Fields whose names differ from their groups; other names are used as they come.
 */
const singularFields: Readonly<Record<string, Group>> = {
  ci_court: 'courts',
  case_result: 'caseresults',
  act: 'acts',
};

type Filters = Partial<Record<Group, readonly FacetValue[]>> & {
  dates?: { readonly startdate: number; readonly enddate: number };
};

export function search(query: URLSearchParams, account: Account | undefined) {
  // A missing account and one without an active subscription get the same answer, before any text
  // is searched.
  if (!account?.activeSubscriptions.length)
    return { err_code: 'err_sub_100', count: 0, cases: [], filters: {} as Filters };
  const text = textSearch(query);
  const mayRead = readableBy(account);
  const meets = conditionsOf(query);
  const hits = cases.filter((found) => mayRead(found) && text.matches(found) && meets(found));
  const ranked = sorted(hits, query, text.relevance);
  return {
    err_code: 'success',
    count: hits.length,
    cases: block(ranked, query, usualSize).map(rowOf),
    filters: filtersOf(hits, query),
    searchValue: text.reading,
    citationlist: ranked
      .slice(0, mostCitations)
      .map(({ id, citation }) => ({ id, citation, key: citation })),
  };
}

function sorted(
  hits: readonly Case[],
  query: URLSearchParams,
  relevance: (found: Case) => number,
): readonly Case[] {
  // When a key is repeated, the last one counts.
  const field = query.getAll('sortby').at(-1);
  // Anything but "ASC", even nothing at all, means descending.
  const direction = query.getAll('sortorder').at(-1) === 'ASC' ? 1 : -1;
  // Starting from the newest decides the ties: the sort is stable, so cases of the same court or
  // weight stay newest first in either direction.
  const newestFirst = [...hits].reverse();
  if (field === 'appeal_dod') return direction === 1 ? hits : newestFirst;
  if (field === 'ci_court') {
    const name = ({ court }: Case) => court.name.toUpperCase();
    return newestFirst.sort(
      (one, other) => direction * (name(one) < name(other) ? -1 : Number(name(one) > name(other))),
    );
  }
  // Each hit is weighed once here instead of at every comparison.
  const weights = new Map(hits.map((found) => [found, relevance(found)]));
  return newestFirst.sort(
    (one, other) => direction * ((weights.get(one) ?? 0) - (weights.get(other) ?? 0)),
  );
}

/** The part of a row that all lists of cases share. */
export function citationRow(found: Case) {
  // The two flags are sent as the strings "true" and "false". A precedent without a remark does
  // not count as history.
  return {
    id: found.id,
    citation_orig: found.citation,
    judhistory: String(found.precedents.some(({ remark }) => remark)),
    eqcit: String(found.equivalent.length > 0),
  };
}

function rowOf(found: Case) {
  return {
    ...citationRow(found),
    acts: found.acts.map(({ act, sections }) => ({
      act: act.name,
      prov: sections.map((section) => `S.${section}`),
    })),
    multiSNote: shortNotes(found),
    caseresult: found.result,
    appnominals: found.appellants,
    resnominals: found.respondents,
    dod: dayFirst(found.date),
    court: found.court.name,
    benchtype: found.bench.name,
    transcript: 'Full Text',
    appealtext: found.number,
    judges: found.judges,
  };
}

function filtersOf(hits: readonly Case[], query: URLSearchParams): Filters {
  // The limit of the rows also sets the length of the one group asked for.
  const limit = wholeNumber(query.get('limit'), usualSize);
  const facetfield = query.get('facetfield') ?? '';
  // A field that names no group widens none, and every group keeps its usual length.
  const asked = singularFields[facetfield] ?? facetfield;
  const names = (Object.keys(groups) as Group[]).filter(
    (name) => name !== 'citation_orig' || name === asked,
  );
  const filters: Filters = {};
  for (const name of names) {
    const whole = wholeGroups.includes(name);
    const values = groups[name].count(hits);
    filters[name] = whole ? values : values.slice(0, name === asked ? limit : shownValues);
  }
  // The hits are in order of date, so their ends give the oldest and the newest year; the ranked
  // list would not. Without hits the dates are left out.
  const [first, last] = [hits.at(0), hits.at(-1)];
  if (first && last) filters.dates = { startdate: yearOf(first), enddate: yearOf(last) };
  return filters;
}
