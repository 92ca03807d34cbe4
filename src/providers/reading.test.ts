import {
  asChoices,
  asFlag,
  asJson,
  asNumber,
  asSent,
  asText,
  asTexts,
  fieldOf,
  Lacking,
  listOf,
  needed,
  optional,
  recordOf,
  wholeRecord,
  type Read,
} from './reading';

const row = recordOf({ id: asText, names: asTexts });
const choice = (id: string, name: string) => ({ id, name });
const NO_ROW = { id: '', names: [] };

it.each<[Read<unknown>, unknown, unknown]>([
  [asText, 12, '12'],
  [asText, null, ''],
  [asText, { a: 1 }, ''],
  [asNumber, '1,250.00', 1250],
  [asNumber, 'free', 0],
  [asNumber, undefined, 0],
  [asFlag, 'true', true],
  [asFlag, 'false', false],
  [asFlag, 1, false],
  [asSent, 57, 57],
  [asSent, 'Q-1', 'Q-1'],
  [asTexts, ['A', null, 7, ''], ['A', '7']],
  [asTexts, 'A', ['A']],
  [asTexts, { 0: 'A', 1: 'B' }, ['A', 'B']],
  [asTexts, undefined, []],
  [asChoices, { b: 2019, 1: 'X', c: null }, [choice('1', 'X'), choice('b', '2019')]],
  [asChoices, ['X', '', 7], [choice('0', 'X'), choice('2', '7')]],
  [asChoices, 'X', [choice('0', 'X')]],
  [asChoices, null, []],
  [fieldOf('a', fieldOf(0, asText)), { a: ['X', 'Y'] }, 'X'],
  [fieldOf('a', fieldOf(0, asText)), { a: null }, ''],
  [listOf(row), [{ id: 1, names: 'A' }, null, 'x'], [{ id: '1', names: ['A'] }]],
  [listOf(row), { id: 'a' }, [{ id: 'a', names: [] }]],
  [listOf(row), { 0: { id: 'a' } }, [{ id: 'a', names: [] }]],
  [listOf(row), {}, []],
  [row, null, NO_ROW],
  [wholeRecord({ id: asText }), { id: 1, more: 2 }, { id: '1', more: 2 }],
  [fieldOf('id', asText), { id: 1 }, '1'],
  [fieldOf('id', asText), null, ''],
  [asJson, '["A"]', ['A']],
  [asJson, ['A'], undefined],
  [optional(asText), null, undefined],
  [optional(asNumber), '0', 0],
])('%o reads %j as %j', (read, sent, value) => {
  expect(read(sent)).toEqual(value);
});

it('refuses a reply without what it is useless without', () => {
  const read = recordOf({ token: needed(asText), rows: needed(listOf(row)) });
  expect(read({ token: 'a', rows: [] })).toEqual({ token: 'a', rows: [] });
  for (const sent of [{ rows: [] }, { token: {}, rows: [] }, { token: 'a', rows: null }]) {
    expect(() => read(sent)).toThrow(Lacking);
  }
});
