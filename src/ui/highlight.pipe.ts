import { Pipe, type PipeTransform } from '@angular/core';
import { markHtml, searchPattern } from '../providers/highlight';

/** HTML for a row, bound to `innerHTML`: without links, and the words of a search text marked. */
@Pipe({ name: 'highlight' })
export class HighlightPipe implements PipeTransform {
  transform(text: string | null | undefined, search: string | null | undefined): string {
    return text ? markHtml(text, searchPattern(search, false)) : '';
  }
}
