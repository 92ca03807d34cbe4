/*
 * Keeps the conditions of a case list as plain values and derives new ones from each answer of the
 * filter sheet, without changing the old. An answer is folded track by track into the conditions,
 * so a later track builds on what an earlier one left. The same choices are then laid over the
 * facets of a reply to decide which values are ticked and stand first.
 */
import { parts, type Choice, type Years } from './search-query';
import type { FacetKind, FacetValue, SearchFacets } from './search-reply';
import type { FilterSheetAnswer, FilterTrack } from './search-types';

/** What narrows a list beyond the request with which it opened. */
export interface Conditions {
  readonly type: string;
  readonly proximity: string;
  readonly choices: readonly Choice[];
  readonly years?: Years;
}

/** The conditions after an answer of the filter sheet. */
export function withAnswer(
  now: Conditions,
  { excludedTrackNames: tracks, proxyvalue }: FilterSheetAnswer,
): Conditions {
  // An answer without tracks clears the choices and years, but leaves the type and proximity as
  // they were.
  if (!tracks.length) return { ...now, choices: [], years: undefined };
  return tracks.reduce((conditions, track) => {
    if (track.name1) return withTrack(conditions, track);
    return { ...conditions, proximity: String(proxyvalue) || conditions.proximity };
  }, now);
}

function withTrack(now: Conditions, { name, name1, isChecked }: FilterTrack): Conditions {
  const { choices } = now;
  // A name of "2001 2010" becomes from 2001 and to 2010.
  if (name1 === 'filteryear') {
    const [from, to] = name.split(' ').map(Number);
    return { ...now, years: { from, to } };
  }
  // The new value replaces the former one, whatever isChecked says, since only one type can hold
  // at a time.
  if (name1 === 'radiofilter') {
    return { ...now, type: name, choices: withValues(choices, name1, () => [name]) };
  }
  const kind = name1 as FacetKind | 'filterstring';
  // A name may hold several values with the key between them, but the text of a filterstring is
  // kept whole.
  const values = kind === 'filterstring' ? [name] : parts(name, kind);
  return {
    ...now,
    choices: withValues(choices, kind, (chosen) =>
      isChecked
        ? [...new Set([...chosen, ...values])]
        : chosen.filter((value) => !values.includes(value)),
    ),
  };
}

function withValues(
  choices: readonly Choice[],
  kind: Choice['kind'],
  change: (values: readonly string[]) => readonly string[],
): readonly Choice[] {
  // An unknown kind starts with no values, so one map serves both cases. Unticking the last value
  // of a kind drops its entry altogether.
  const known = choices.some((choice) => choice.kind === kind);
  return (known ? choices : [...choices, { kind, values: [] }])
    .map((choice) => (choice.kind === kind ? { kind, values: change(choice.values) } : choice))
    .filter(({ values }) => values.length);
}

/** The facets with what is chosen ticked and first. */
export function tickedFacets(facets: SearchFacets, choices: readonly Choice[]): SearchFacets {
  // The dates are set aside because they are no list of values to tick, and go back in unchanged.
  const { dates, ...groups } = facets;
  const chosen = new Map<string, readonly string[]>(
    choices.map(({ kind, values }) => [kind, values]),
  );
  const marked = Object.entries(groups).map(([kind, values]) => [
    kind,
    ticked(values, chosen.get(kind) ?? []),
  ]);
  return { ...(Object.fromEntries(marked) as typeof groups), dates };
}

/** Chosen values that are not held are added, so that a choice without hits can be undone. */
export function ticked(
  held: readonly FacetValue[],
  chosen: readonly string[],
): readonly FacetValue[] {
  const isChosen = ({ key }: FacetValue) => chosen.includes(key);
  // With A and B held and B and Z chosen, the result is Z ticked with count 0, then B ticked, then
  // A unticked.
  const lacking = chosen.filter((key) => !held.some((value) => value.key === key));
  return [
    ...lacking.map((key) => ({ key, count: 0, isChecked: true })),
    ...held.filter(isChosen).map((value) => ({ ...value, isChecked: true })),
    ...held.filter((value) => !isChosen(value)).map((value) => ({ ...value, isChecked: false })),
  ];
}
