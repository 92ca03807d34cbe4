/**
 * Counts days from today and writes dates with the day first, in the server's own time zone.
 * setDate carries over the end of a month, so 3 days from 30 January is 2 February, and a negative
 * count goes back.
 */
export function daysFromToday(days: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

const days = new Intl.DateTimeFormat('en-GB', { day: 'numeric', month: 'short', year: 'numeric' });

/** As "7 Mar 2026". */
export const dayText = (date: Date) => days.format(date);

/** As "07-03-2026 16:05". */
export function minuteText(time: Date): string {
  const two = (value: number) => String(value).padStart(2, '0');
  const date = [two(time.getDate()), two(time.getMonth() + 1), time.getFullYear()].join('-');
  return `${date} ${two(time.getHours())}:${two(time.getMinutes())}`;
}

/** Turns "2026-03-07" into "07-03-2026". */
export const dayFirst = (date: string) => date.split('-').reverse().join('-');
