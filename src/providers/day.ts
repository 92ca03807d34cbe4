import { formatDate } from '@angular/common';
import { asText, type Read } from './reading';

/** A calendar day in words, whatever form of date was sent; what is no date stands as it came. */
export function asDay(format: string): Read<string> {
  return (sent) => {
    const date = asText(sent);
    try {
      return date && formatDate(date, format, 'en-US');
    } catch {
      return date;
    }
  };
}
