/*
 * Builds a library of 4000 invented cases while the module loads. `buildCases` goes through the
 * index in order, and `buildCase` settles date, court, journal and bench before the parts that
 * depend on them. All chance comes from the one `random`, so a draw added, removed or moved shifts
 * those that follow and changes the library. Page numbers and sitting judges are kept in maps
 * across cases, and each case is handed the earlier ones of its matter to refer to.
 */
import { Random } from './random';
import type { Act } from './stock/acts';
import { courts, type Court } from './stock/courts';
import { furtherActs, stateActs } from './stock/further-acts';
import { journals, type Journal } from './stock/journals';
import { matters, type Matter, type Side } from './stock/matters';
import { companies, firstNames, surnames } from './stock/people';

export type Outcome = 'allowed' | 'dismissed' | 'partly' | 'remanded';

export interface Case {
  /** Its place in the library, which is in order of decision. */
  readonly index: number;
  readonly id: string;
  readonly citation: string;
  readonly equivalent: readonly string[];
  readonly journal: Journal;
  readonly court: Court;
  readonly seat: string;
  /** Date of decision, as "2001-03-12". */
  readonly date: string;
  readonly bench: Bench;
  readonly judges: readonly string[];
  readonly advocates: readonly string[];
  readonly appellants: readonly string[];
  readonly respondents: readonly string[];
  readonly matter: Matter;
  readonly topics: readonly string[];
  readonly acts: readonly { readonly act: Act; readonly sections: readonly string[] }[];
  readonly number: string;
  readonly outcome: Outcome;
  readonly result: string;
  /** Earlier cases that this one speaks of, with what it did to them. */
  readonly precedents: readonly Precedent[];
}

export interface Precedent {
  readonly earlier: Case;
  readonly remark?: string;
}

export interface Bench {
  readonly code: string;
  readonly name: string;
  readonly judges: number;
}

const size = 4000;
/** The last cases all fall into one week, which is that of the latest e-citations. */
const latest = 36;
/**
 * Months count from zero in `Date.UTC`: this is 16 January 1950, and the last day is 18 December
 * 2026.
 */
const firstDay = Date.UTC(1950, 0, 16);
const lastDay = Date.UTC(2026, 11, 18);
const day = 24 * 60 * 60 * 1000;

const benches: Readonly<Record<Court['rank'], readonly Bench[]>> = {
  supreme: [
    { code: 'db', name: 'Division Bench', judges: 2 },
    { code: 'fb', name: 'Full Bench', judges: 3 },
    { code: 'cb', name: 'Constitutional Bench', judges: 5 },
  ],
  high: [
    { code: 'sb', name: 'Single Bench', judges: 1 },
    { code: 'db', name: 'Division Bench', judges: 2 },
    { code: 'fb', name: 'Full Bench', judges: 3 },
    { code: 'vb', name: 'Vacation Bench', judges: 1 },
  ],
  tribunal: [{ code: 'spb', name: 'Special Bench', judges: 2 }],
};

const results: Readonly<Record<Outcome, string>> = {
  allowed: 'allowed',
  dismissed: 'dismissed',
  partly: 'partly allowed',
  remanded: 'remanded',
};

const remarks = [
  'Relied on',
  'Followed',
  'Referred to',
  'Distinguished',
  'Explained',
  'Affirmed',
  'Dissented from',
] as const;
/** Stands for some of the affirmed; its signs must survive an address. */
const doubleRemark = 'Affirmed & followed (law + facts)';

const random = new Random(1950);
/**
 * The last page given out in each volume.
 */
const pages = new Map<string, number>();
/**
 * The judges of a court during one term of eight years, under the key that `judgesOf` makes.
 */
const sittingJudges = new Map<string, readonly string[]>();
const advocates = Array.from({ length: 160 }, personName);

/**
 * Must stand below the constants above it: `buildCases` runs at once, and reading a `const` before
 * its line has run throws.
 */
export const cases: readonly Case[] = buildCases();

export function yearOf({ date }: Case): number {
  return Number(date.slice(0, 4));
}

function buildCases(): Case[] {
  const built: Case[] = [];
  const byMatter = new Map<Matter, Case[]>(matters.map((matter) => [matter, []]));
  for (let index = 0; index < size; index++) {
    const matter = random.pick(matters);
    const related = byMatter.get(matter) ?? [];
    // Added to `related` only after it is built, so a case can refer to earlier cases of its
    // matter but never to itself.
    const next = buildCase(index, matter, related);
    built.push(next);
    related.push(next);
  }
  return built;
}

function buildCase(index: number, matter: Matter, related: readonly Case[]): Case {
  const date = decisionDay(index);
  const year = Number(date.slice(0, 4));
  // A court without `hears` takes any matter; the others take only the one they name.
  const competent = courts.filter(({ hears }) => !hears || hears === matter.name);
  // Three in ten cases go straight to the first court of the list, which can also be picked among
  // the rest if it is competent.
  const court = random.chance(0.3) ? courts[0] : random.pick(competent);
  const reporting = journals.filter(
    ({ since, courts: ranks }) => since <= year && ranks.includes(court.rank),
  );
  // From index 3964 on, a case goes to the journal "tavrelonline" if that reports its court and
  // year; otherwise the shares decide.
  const journal =
    reporting.find(({ code }) => index >= size - latest && code === 'tavrelonline') ??
    weighted(reporting);
  // Squaring the draw favours the front of the list. With three benches a draw of 0.5 becomes 0.25
  // × 3 = 0.75 and picks the first; the third needs a draw above about 0.82.
  const bench = benches[court.rank][Math.floor(random.next() ** 2 * benches[court.rank].length)];
  // Repeats act as weights: of seven entries two are allowed, three dismissed, one partly and one
  // remanded.
  const outcome = random.pick([
    'allowed',
    'allowed',
    'dismissed',
    'dismissed',
    'dismissed',
    'partly',
    'remanded',
  ] as const);
  // The fields are evaluated from top to bottom and many of them draw from `random`, so even their
  // order here shapes the library.
  return {
    index,
    id: String(10_000 + index),
    citation: nextCitation(journal, date),
    equivalent: random
      .some(
        reporting.filter((other) => other !== journal),
        random.chance(0.4) ? random.between(1, 3) : 0,
      )
      .map((other) => nextCitation(other, date)),
    journal,
    court,
    seat: random.pick(court.seats),
    date,
    bench,
    judges: random.some(judgesOf(court, year), bench.judges),
    advocates: random.some(advocates, random.between(2, 3)),
    appellants: parties(matter.appellants, court),
    respondents: parties(matter.respondents, court),
    matter,
    topics: random.some(matter.topics, random.between(1, 3)),
    acts: [
      ...random.some(matter.acts, random.between(1, 2)).map((act) => ({
        act,
        sections: random.some(Object.keys(act.sections), random.between(1, 2)),
      })),
      ...actsBeside(matter, court, related.length),
    ],
    number: `${matter.proceeding} No. ${random.between(11, 4890)} of ${year - random.between(0, 5)}`,
    outcome,
    result: `${matter.proceeding.split(' ').at(-1)} ${results[outcome]}`,
    precedents: precedents(related),
  };
}

/** Taken in turn, so that each of their sections has its cases. */
function actsBeside(matter: Matter, court: Court, turn: number): Case['acts'] {
  const central = furtherActs[matter.name];
  const ofState = stateActs.find(
    (known) => known.matter === matter.name && known.state === court.state && court.rank === 'high',
  );
  // Even turns take the next central act, so turns 0, 2 and 4 give acts 0, 1 and 2 before the list
  // starts over. Odd turns take none. The act of the state joins whenever there is one, and an
  // empty list stands for no act and vanishes in `flat`.
  const beside = [turn % 2 ? [] : central[(turn / 2) % central.length], ofState?.act ?? []].flat();
  return beside.map((act) => {
    const sections = Object.keys(act.sections);
    // The first section moves on by one every four turns, and every third turn takes two. For an
    // act of five sections, turn 12 starts at 3 and takes 3 and 4. Starting from the last section,
    // `slice` yields just that one.
    const first = Math.floor(turn / 4) % sections.length;
    return { act, sections: sections.slice(first, first + 1 + (turn % 3 ? 0 : 1)) };
  });
}

/** Later years have more cases, as in any growing library. */
function decisionDay(index: number): string {
  // Zero up to index 3963, then 1 to 36 for the latest cases.
  const past = Math.max(0, index + latest - size + 1);
  // The latest cases spread from lastDay minus six days, at `past` 1, up to lastDay itself, at 36.
  // The others end at least 14 days before lastDay, which keeps the two groups in order. The power
  // of 0.7 puts the middle case about 62% of the way along, so the later half is packed into less
  // time.
  const time = past
    ? lastDay - 6 * day + Math.floor((past / latest) * 6) * day
    : firstDay + (index / (size - latest)) ** 0.7 * (lastDay - 14 * day - firstDay);
  // A decision that falls on a Sunday moves to Monday, which keeps the dates in order. Both the
  // weekday and the text are taken in UTC, so the time zone of the machine has no effect.
  const sunday = new Date(time).getUTCDay() === 0;
  return new Date(sunday ? time + day : time).toISOString().slice(0, 10);
}

function nextCitation(journal: Journal, date: string): string {
  // A volume covers a quarter: month 03 gives 1 and month 04 gives 2.
  const volume = `${date.slice(0, 4)} (${Math.ceil(Number(date.slice(5, 7)) / 3)}) ${journal.mark}`;
  // Pages only grow within a volume, so no two cases of a volume start on the same page.
  const page = (pages.get(volume) ?? 0) + random.between(4, 38);
  pages.set(volume, page);
  return `${volume} ${page}`;
}

function weighted(reporting: readonly Journal[]): Journal {
  // Shares are taken off a random part of their sum until it falls below zero. With shares 3 and
  // 1, a draw of 0.8 starts at 3.2, leaves 0.2 after the first and picks the second. At least one
  // journal must be reporting, as the caller reads its mark.
  let left = random.next() * reporting.reduce((sum, { share }) => sum + share, 0);
  return reporting.find(({ share }) => (left -= share) < 0) ?? reporting[0];
}

function judgesOf(court: Court, year: number): readonly string[] {
  // Years 2000 to 2007 all give 250, so cases of one court in those years share their judges, who
  // are named when the first such case needs them.
  const term = `${court.id} ${Math.floor(year / 8)}`;
  const sitting =
    sittingJudges.get(term) ??
    Array.from({ length: court.rank === 'supreme' ? 14 : 6 }, personName);
  sittingJudges.set(term, sitting);
  return sitting;
}

function parties(sides: readonly Side[], court: Court): readonly string[] {
  switch (random.pick(sides)) {
    case 'state':
      // Only a high court implies its own state; before other courts the state is that of a court
      // picked at random.
      return [`State of ${court.rank === 'high' ? court.state : random.pick(courts).state}`];
    case 'company':
      return [random.pick(companies)];
    case 'person':
      return Array.from({ length: random.chance(0.2) ? 2 : 1 }, personName);
  }
}

function personName(): string {
  return `${random.pick(firstNames)} ${random.pick(surnames)}`;
}

function precedents(related: readonly Case[]): readonly Precedent[] {
  // The first case of a matter gets 0 here, so `random.pick` is never asked to choose from an
  // empty list.
  const count = Math.min(related.length, random.between(0, 3));
  // The same case may be picked twice; the set drops the repeat, so there can be fewer precedents
  // than `count`.
  const chosen = new Set(Array.from({ length: count }, () => random.pick(related)));
  return [...chosen].map((earlier) => {
    const remark = random.chance(0.35) ? random.pick(remarks) : undefined;
    // Depends on the index of the earlier case and not on a draw: whenever case 300 is affirmed it
    // gets the double remark, case 301 never.
    const isDouble = remark === 'Affirmed' && earlier.index % 3 === 0;
    return { earlier, remark: isDouble ? doubleRemark : remark };
  });
}
