/*
 * Checks that a served text counts only when it is not empty: an empty string or an object in its
 * place ends as a failure of kind 'code'.
 */
import { TestBed } from '@angular/core/testing';
import { expect, it } from 'vitest';
import { MainServer } from '../../providers/main-server';
import type { Read } from '../../providers/reading';
import { servedText } from './served-text';

it.each([
  ['<p>Text</p>', '<p>Text</p>'],
  ['', undefined],
  [{ sections: [] }, undefined],
])('takes %o for the text %s', async (article, shown) => {
  // Runs the caller's own reader over the reply, so the real reading is tested too.
  const get = (_: string, { read }: { read: Read<string> }) =>
    Promise.resolve({ ok: true, reply: read({ article }) });
  TestBed.configureTestingModule({ providers: [{ provide: MainServer, useValue: { get } }] });
  const text = TestBed.runInInjectionContext(() =>
    servedText(() => ({ path: 'api/articles/full', query: [], field: 'article' })),
  );
  await text.load();
  expect([text.reply(), text.failure()?.kind]).toEqual([shown, shown ? undefined : 'code']);
});
