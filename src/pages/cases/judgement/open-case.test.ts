/*
 * Checks how OpenCase treats replies that come late, in the wrong order, with a failure or in an
 * unusual shape. The fake server leaves each request pending, and the tests settle them by index,
 * so each test decides what arrives when and can look at the signals in between.
 */
import { TestBed } from '@angular/core/testing';
import { MainServer, type Outcome } from '../../../providers/main-server';
import type { Read } from '../../../providers/reading';
import { OpenCase } from './open-case';

describe('OpenCase', () => {
  type Answer = (outcome: Outcome<object>) => void;
  let answers: Answer[];
  let opened: OpenCase;

  const found = (id: string): Outcome<object> => ({
    ok: true,
    reply: { id, judgement: `Text of ${id}`, citation_orig: `Citation of ${id}` },
  });
  const offline: Outcome<object> = { ok: false, failure: { kind: 'offline' } };
  // Settling a request only queues the code that awaits it, so the helper yields twice before the
  // test looks at the signals.
  const answer = async (index: number, outcome: Outcome<object>) => {
    answers[index](outcome);
    await Promise.resolve();
    await Promise.resolve();
  };

  beforeEach(() => {
    answers = [];
    // A successful reply goes through the reader that OpenCase passed along, so the server's field
    // names and shapes are tested too.
    const get = (_path: string, { read }: { read: Read<object> }) =>
      new Promise((resolve: Answer) =>
        answers.push((sent) => resolve(sent.ok ? { ok: true, reply: read(sent.reply) } : sent)),
      );
    TestBed.configureTestingModule({ providers: [{ provide: MainServer, useValue: { get } }] });
    opened = TestBed.runInInjectionContext(() => new OpenCase());
  });

  it('shows the case asked for last, whatever order the answers come in', async () => {
    void opened.open('id', '1', 'First');
    void opened.open('id', '2', 'Second');
    // Index 1 is the request for the second case. The late answer to the first must not replace
    // it.
    await answer(1, found('2'));
    await answer(0, found('1'));
    expect([opened.reply()?.id, opened.citation(), opened.loading()]).toEqual([
      '2',
      'Second',
      false,
    ]);
  });

  it('leaves the text in place while the same case loads again, and when that fails', async () => {
    void opened.open('citation', 'C', 'C');
    await answer(0, found('1'));
    void opened.open('citation', 'C', 'C');
    expect(opened.reply()?.id).toBe('1');
    await answer(1, offline);
    expect([opened.reply()?.id, opened.failure()]).toEqual(['1', undefined]);
    void opened.open('citation', 'D', 'D');
    expect(opened.reply()).toBeUndefined();
    await answer(2, offline);
    expect(opened.failure()?.kind).toBe('offline');
  });

  it('names a case opened by its address, and asks for nothing without one', async () => {
    // An empty value never reaches the server; OpenCase makes this failure itself.
    await opened.open('id', '', '');
    expect([answers.length, opened.failure()?.kind]).toEqual([0, 'code']);
    void opened.open('id', '1', '');
    await answer(0, found('1'));
    expect(opened.citation()).toBe('Citation of 1');
  });

  it('reads a case whose fields come as one text, as a list or not at all', async () => {
    void opened.open('id', '1', '');
    // The number becomes '1', a lone text a list of one, the null is dropped, and the headnote's
    // parts are joined to '<p>x'.
    const sent = { id: 1, appnominals: 'Asha Verel', judges: ['A', null], headnote: ['<p>', 'x'] };
    await answer(0, { ok: true, reply: sent });
    expect(opened.reply()).toEqual({
      id: '1',
      citation: '',
      court: '',
      date: '',
      appellants: ['Asha Verel'],
      respondents: [],
      judges: ['A'],
      headnote: '<p>x',
      judgement: '',
    });
  });
});
