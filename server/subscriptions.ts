/*
 * Builds subscription records from plans and works out which journals a record opens. A plan is
 * counted back from its end or forward from its start, and both ways meet in one function that
 * fixes the times of day and writes the dates as text. The readers at the end work from the
 * finished record alone.
 */
import { daysFromToday } from './calendar';

export type SubscriptionUnit = 'Days' | 'Months' | 'Year';

export interface SubscriptionRecord {
  readonly type: 'JOURNAL' | 'COURT' | 'JOURNALCOMBINED';
  readonly journal: string;
  readonly sub: string;
  readonly start: string;
  readonly end: string;
  readonly duration: number;
  readonly unit: string;
  readonly expired: boolean;
  /** Court ids of an "SC+" package, joined with "+". */
  readonly courtId: string;
  readonly description: string;
}

export interface Plan {
  readonly type?: SubscriptionRecord['type'];
  readonly journal: string;
  readonly sub?: string;
  readonly courtId?: string;
  readonly description?: string;
  readonly duration?: number;
  readonly unit?: SubscriptionUnit;
  /** Whole days from today; the subscription runs to the end of that day. */
  readonly endsIn: number;
}

/**
 * Looked up by the exact name of the journal, capitals included, and only for records of type
 * JOURNAL.
 */
const packages: Readonly<Record<string, readonly string[]>> = {
  Comprehensive: ['sc', 'pennex', 'hc', 'dorw', 'tavrelonline'],
  MobileTavrelOnline: ['tavrelonline'],
  ScWithKfel: ['sc', 'dorw', 'kfel'],
  ComprehensiveWithKFEL: [
    'sc',
    'hc',
    'pennex',
    'dorw',
    'tavrelonline',
    'kfel',
    'hmt',
    'nevra',
    'yv',
    'zorlx',
  ],
  KFEL: ['sc', 'pennex', 'hc', 'kfel', 'dorw', 'zorlx', 'yv', 'nevra', 'hmt', 'tavrelonline'],
  CIVIL: ['sc', 'pennex', 'hc', 'kfel', 'dorw', 'tavrelonline'],
};

export function subscribe(plan: Plan): SubscriptionRecord {
  const { duration = 12, unit = 'Months' } = plan;
  const end = daysFromToday(plan.endsIn);
  // The start is found by counting backwards: a plan of 12 months that ends today began on this
  // day a year ago. A negative endsIn gives a record that has already expired.
  return record(plan, { duration, unit, start: moved(end, -duration, unit), end });
}

export function subscribeFrom(
  start: Date,
  plan: Omit<Plan, 'endsIn'> & { readonly duration: number; readonly unit: SubscriptionUnit },
): SubscriptionRecord {
  const { duration, unit } = plan;
  // The end is worked out from a copy, but the `start` passed in is itself set to midnight by
  // record.
  return record(plan, { duration, unit, start, end: moved(start, duration, unit) });
}

function moved(from: Date, duration: number, unit: SubscriptionUnit): Date {
  // Works on a copy, so the date passed in keeps its value.
  const date = new Date(from);
  // Two years count as 24 months, and a negative duration goes back. Surplus days run into the
  // next month: 31 January plus one month falls in early March.
  if (unit === 'Days') date.setDate(date.getDate() + duration);
  else date.setMonth(date.getMonth() + duration * (unit === 'Year' ? 12 : 1));
  return date;
}

function record(
  plan: Omit<Plan, 'endsIn'>,
  {
    duration,
    unit,
    start,
    end,
  }: Pick<SubscriptionRecord, 'duration' | 'unit'> & Record<'start' | 'end', Date>,
): SubscriptionRecord {
  // The first and the last day both count in full, from 00:00:00 to 23:59:59.
  start.setHours(0, 0, 0, 0);
  end.setHours(23, 59, 59, 0);
  return {
    type: plan.type ?? 'JOURNAL',
    journal: plan.journal,
    sub: plan.sub ?? '',
    start: dateText(start),
    end: dateText(end),
    duration,
    unit,
    expired: end < new Date(),
    courtId: plan.courtId ?? '',
    description: plan.description ?? 'Paid',
  };
}

export function isActive({ expired, end }: SubscriptionRecord): boolean {
  // The flag was fixed when the record was made, so the end is compared with the clock again; the
  // record may have run out since.
  return !expired && new Date(end) >= new Date();
}

/** Codes of the journals that a subscription opens, in lower case. */
export function journalCodes({ type, journal, sub }: SubscriptionRecord): readonly string[] {
  // A known package gives its list, a name beginning with "SC+" the four fixed codes, and any
  // other journal just its own code.
  if (type === 'JOURNAL') {
    return (
      packages[journal] ??
      (journal.startsWith('SC+') ? ['sc', 'dorw', 'hc', 'tavrelonline'] : [journal.toLowerCase()])
    );
  }
  // A COURT record gives these two codes only. JOURNALCOMBINED with "SC" and "HC" gives sc, hc,
  // tavrelonline and dorw.
  const codes = [journal.toLowerCase(), sub.toLowerCase()];
  if (type === 'JOURNALCOMBINED') {
    if (journal === 'SC' || sub === 'HC') codes.push('tavrelonline');
    if (journal === 'SC') codes.push('dorw');
  }
  return codes;
}

/**
 * Uses local time throughout. Months count from 0, hence the added one, and padding turns 5 March
 * into "03-05".
 */
function dateText(date: Date): string {
  const two = (part: number) => String(part).padStart(2, '0');
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}
