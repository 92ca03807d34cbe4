import { formatDate } from '@angular/common';
import { asText, type Read } from './reading';

/**
 * A date as every web view reads it: the servers also write the day first, and iPhones know no blank
 * before the time of day.
 */
export function isoDate(text: string): string {
  return text
    .trim()
    .replace(/^(\d\d?)[-/](\d\d?)[-/](\d{4})/, (_, day: string, month: string, year: string) =>
      [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-'),
    )
    .replace(/^(\d{4}-\d\d-\d\d) +/, '$1T');
}

/** A calendar day in words, whatever form of date was sent; what is no date stands as it came. */
export function asDay(format: string): Read<string> {
  return (sent) => {
    const date = asText(sent);
    try {
      return date && formatDate(isoDate(date), format, 'en-US');
    } catch {
      return date;
    }
  };
}
