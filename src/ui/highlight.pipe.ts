import { inject, Pipe, type PipeTransform } from '@angular/core';
import { markHtml, searchPattern } from '../providers/highlight';
import { LocalStore } from '../providers/local-store';

/** Marks the words of a search text in HTML that is then bound to `innerHTML`, which sanitises it. */
@Pipe({ name: 'highlight' })
export class HighlightPipe implements PipeTransform {
  private readonly store = inject(LocalStore);

  transform(text: string | null | undefined, search: string | null | undefined): string {
    if (!text) return '';
    const pattern = searchPattern(search, this.store.get('phrase') === 'phrase');
    return pattern ? markHtml(text, pattern) : text;
  }
}
