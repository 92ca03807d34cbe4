/*
 * Runs the real form over a stubbed server `get`, checking what the lists ask for and what they
 * send on.
 */
import { TestBed } from '@angular/core/testing';
import { expect, it, vi } from 'vitest';
import { MainServer, type Call } from '../../../providers/main-server';
import type { Read } from '../../../providers/reading';
import { Session } from '../../../providers/session';
import { JournalChoice } from '../journal-choice';
import { PickForm } from '../pick-form';
import { anyConditionPicks } from './any-condition-picks';

function formAnswering(get: (path: string, call: Call) => unknown) {
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Session, useValue: {} },
    ],
  });
  // The lists call `inject` while they are built, so building needs an injection context.
  return TestBed.runInInjectionContext(() => new PickForm(anyConditionPicks(new JournalChoice())));
}

it('looks up the first act as a phrase, the others by all words', () => {
  // Never settles: only the requests matter here, not their replies.
  const get = vi.fn(() => new Promise(() => {}));
  const form = formAnswering(get);
  form.search('act1', 'penal');
  form.search('act2', 'penal');
  const calls = get.mock.calls as unknown as [string, Call][];
  expect(calls.map(([, { query }]) => new Map(query).get('searchtype'))).toEqual(['phrase', 'all']);
});

// Appellants are trimmed, while respondents keep their blanks. The month '13' has no name and is
// dropped, and the number 3 goes out as text.
it.each([
  ['appellant', { nominal_app: [' Ann & Sons ', 'Bo'] }, ['Ann & Sons', 'Bo']],
  ['respondent', { nominal_res: { 4: ' Ann & Sons ' } }, [' Ann & Sons ']],
  ['month', { dodmonth: ['12', 3, '13'] }, ['12', '3']],
  ['benchType', { ci_bench_t: 'fb' }, ['fb']],
] as const)('sends what is chosen in the list "%s" of %j as %j', async (list, reply, sent) => {
  const form = formAnswering((_, call) => {
    // Decodes the raw reply with the reader the list itself passed, so decoding is tested as well.
    const { read } = call as Call & { read: Read<unknown> };
    return Promise.resolve({ ok: true, reply: read(reply) });
  });
  form.search(list);
  // Lets the pending promise steps finish, so that the options are there to choose from.
  await new Promise((resolve) => setTimeout(resolve));
  form.choose(list, form.options(list).reply() ?? []);
  expect(form.sent(list)).toEqual(sent);
});
