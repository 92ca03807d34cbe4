import { TestBed } from '@angular/core/testing';
import { expect, it } from 'vitest';
import { MainServer } from '../../../providers/main-server';
import type { Read } from '../../../providers/reading';
import { Session } from '../../../providers/session';
import { JournalChoice } from '../journal-choice';
import { PickForm } from '../pick-form';
import { anyConditionPicks } from './any-condition-picks';

it.each([
  ['appellant', { nominal_app: [' Ann & Sons ', 'Bo'] }, ['Ann & Sons', 'Bo']],
  ['respondent', { nominal_res: { 4: ' Ann & Sons ' } }, [' Ann & Sons ']],
  ['month', { dodmonth: ['12', 3, '13'] }, ['12', '3']],
  ['benchType', { ci_bench_t: 'fb' }, ['fb']],
] as const)('sends what is chosen in the list "%s" of %j as %j', async (list, reply, sent) => {
  const get = (_: string, { read }: { read: Read<unknown> }) =>
    Promise.resolve({ ok: true, reply: read(reply) });
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Session, useValue: {} },
    ],
  });
  const form = TestBed.runInInjectionContext(
    () => new PickForm(anyConditionPicks(new JournalChoice())),
  );
  form.search(list);
  await new Promise((resolve) => setTimeout(resolve));
  form.choose(list, form.options(list).reply() ?? []);
  expect(form.sent(list)).toEqual(sent);
});
