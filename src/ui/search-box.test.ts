/*
 * Drives the search box through the toolkit's input event, then submits both by method and by the
 * Enter key, and compares what was emitted.
 */
import { TestBed } from '@angular/core/testing';
import { expect, it } from 'vitest';
import { SearchBox } from './search-box';

it('searches for what it shows at that moment, and never for blanks', () => {
  const fixture = TestBed.createComponent(SearchBox);
  fixture.detectChanges();
  const box = fixture.componentInstance;
  const bar = (fixture.nativeElement as HTMLElement).querySelector('ion-searchbar');
  const searched: string[] = [];
  box.submitted.subscribe((text) => searched.push(text));
  const type = (value: string) =>
    bar?.dispatchEvent(new CustomEvent('ionInput', { detail: { value } }));

  type('land');
  box.submit();
  // The blank at the end survives: trimming only decides whether a search may start, and the text
  // is emitted as typed.
  type('lease ');
  bar?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Enter' }));
  // Three blanks trim to nothing, so this submit adds no third entry.
  type('   ');
  box.submit();
  expect(box.canSubmit()).toBe(false);
  expect(searched).toEqual(['land', 'lease ']);
});
