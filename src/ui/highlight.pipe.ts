import { inject, Pipe, type PipeTransform } from '@angular/core';
import { markHtml, searchPattern } from '../providers/highlight';
import { LocalStore } from '../providers/local-store';

/** HTML for a row, bound to `innerHTML`: without links, and the words of a search text marked. */
@Pipe({ name: 'highlight' })
export class HighlightPipe implements PipeTransform {
  private readonly store = inject(LocalStore);

  transform(text: string | null | undefined, search: string | null | undefined): string {
    if (!text) return '';
    return markHtml(text, searchPattern(search, this.store.get('phrase') === 'phrase'));
  }
}
