/*
 * Checks how the lists of a PickForm narrow, empty and reload one another, without a server. Each
 * question that a list asks is recorded in asked, and its promise stays open until the test calls
 * the resolver at the same place in answers. That lets a test choose the order in which replies
 * arrive, and let them fail.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it } from 'vitest';
import type { Outcome } from '../../providers/main-server';
import { PickForm, type Asked, type Option, type Pick } from './pick-form';

const option = (name: string): Option => ({ id: name, name });

let asked: Asked[];
let answers: ((outcome: Outcome<readonly Option[]>) => void)[];

/**
 * A list that is narrowed by typing unless more says otherwise; its fields are spread last and so
 * win.
 */
const list = (key: string, more: Partial<Pick> = {}): Pick => ({
  label: key,
  key,
  asks: true,
  ask: (question) => {
    asked.push(question);
    return new Promise((resolve) => answers.push(resolve));
  },
  ...more,
});

/**
 * Sections are a part of the act and go with it, while place merely needs an act and is hidden for
 * the Rent Act. Judge depends on nothing.
 */
const setUp = () =>
  TestBed.runInInjectionContext(
    () =>
      new PickForm({
        judge: list('judges'),
        act: list('acts', { handedOn: 'act1' }),
        sections: list('sections', {
          needs: 'act',
          isPart: true,
          sends: 'section',
          handedOn: 'sections1',
        }),
        place: list('place', { needs: 'act', without: ['Rent Act'], hides: true }),
      }),
  );

/**
 * A timer fires after the promise callbacks already queued, so a resolved answer has reached the
 * form by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  asked = [];
  answers = [];
});

// Sections need an act, so the first search asks nothing. The act is narrowed by the judge alone,
// as sections and place both need it; the judge is narrowed by the act and its sections, while
// place has no choice to send.
it('narrows a list by all others but its own parts, and asks nothing that lacks what it needs', () => {
  const form = setUp();
  form.search('sections');
  expect(asked).toEqual([]);
  form.choose('judge', [option('A & B')]);
  form.choose('act', [option('Penal Code')]);
  form.choose('sections', [{ id: '1', name: '7', section: 'penalcode:7' }]);
  form.search('act', 'pen');
  form.search('judge');
  expect(asked).toEqual([
    { typed: 'pen', needed: '', narrowing: [['judges', 'A & B']] },
    {
      typed: '',
      needed: '',
      narrowing: [
        ['acts', 'Penal Code'],
        ['sections', 'penalcode:7'],
      ],
    },
  ]);
});

it('sends what it shows: another act takes its sections along, and a hidden list sends nothing', () => {
  const form = setUp();
  form.choose('act', [option('Penal Code')]);
  form.choose('sections', [
    { id: '1', name: '7', section: 'penalcode:7' },
    { id: '2', name: '9', section: 'penalcode:9' },
  ]);
  form.choose('place', [option('Aranpur')]);
  expect(form.handedOn()).toEqual({
    act1: 'Penal Code',
    sections1: 'penalcode:7&sections=penalcode:9',
  });
  // Sections are emptied as a part of the act, and place because this act is in its without list.
  form.choose('act', [option('Rent Act')]);
  expect([form.sent('sections'), form.sent('place'), form.isShown('place')]).toEqual([
    [],
    [],
    false,
  ]);
  // The keys act1 and sections1 remain after clearing, each with an empty text.
  form.clear();
  expect(Object.values(form.handedOn()).join('')).toBe('');
});

// The ids differ, but choose compares what is sent, here the name, and returns before it would
// empty the sections.
it('takes the same act chosen again for no change', () => {
  const form = setUp();
  form.choose('act', [option('Penal Code')]);
  form.choose('sections', [{ id: '1', name: '7', section: 'penalcode:7' }]);
  form.choose('act', [{ id: '2', name: 'Penal Code' }]);
  expect(form.sent('sections')).toEqual(['penalcode:7']);
});

// The failure lets '20' ask again, and the typed text stays out of both questions. Once 2019 is
// held, '201' asks nothing, whereas a search without text asks a third time.
it('asks once for a list that narrows itself, and again when that failed', async () => {
  const form = TestBed.runInInjectionContext(
    () => new PickForm({ year: list('years', { asks: undefined }) }),
  );
  form.search('year');
  answers[0]({ ok: false, failure: { kind: 'offline' } });
  await settled();
  form.search('year', '20');
  answers[1]({ ok: true, reply: [option('2019')] });
  await settled();
  form.search('year', '201');
  expect(asked.map(({ typed }) => typed)).toEqual(['', '']);
  form.search('year');
  expect(asked).toHaveLength(3);
});

// Choosing an act clears the options, so the judge's first answer comes too late. Then 'a' and
// 'ab' are answers 1 and 2, resolved in reverse: the later question wins, not the later reply.
it('drops an answer that a later choice or search overtook', async () => {
  const form = setUp();
  form.search('judge');
  form.choose('act', [option('Penal Code')]);
  answers[0]({ ok: true, reply: [option('Late')] });
  await settled();
  expect(form.options('judge').reply()).toBeUndefined();
  form.search('judge', 'a');
  form.search('judge', 'ab');
  answers[2]({ ok: true, reply: [option('Abel')] });
  answers[1]({ ok: true, reply: [option('Late')] });
  await settled();
  expect(form.options('judge').reply()).toEqual([option('Abel')]);
});
