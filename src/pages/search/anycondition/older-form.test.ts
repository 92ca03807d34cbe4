import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it } from 'vitest';
import { MainServer, type Call, type Pair } from '../../../providers/main-server';
import { Session } from '../../../providers/session';
import { JournalChoice } from '../journal-choice';
import { olderForm, optionOf, type ConditionName } from './older-form';

const ACT = 'Ports (Dues) Act, 1949';
const RANGE = { courts: 'SUPREME COURT', from: '1990', to: '2010' };

let asked: readonly Pair[];

beforeEach(() => {
  const get = (_: string, { query = [] }: Call) => {
    asked = query;
    return Promise.resolve({ ok: true, reply: { err_code: 'success', found: ['3'] } });
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Session, useValue: {} },
    ],
  });
});

function setUp(chosen: Partial<Record<ConditionName, string>>) {
  return TestBed.runInInjectionContext(() => {
    const sc = { id: 'sc', court: 'Supreme Court', checked: true, disabled: false };
    const form = olderForm(new JournalChoice(true, [sc]));
    const values = { searchIn: 'both', match: 'phrase', ...chosen };
    for (const [name, value] of Object.entries(values) as [ConditionName, string][]) {
      form.choose(name, [optionOf(name, value)]);
    }
    return form;
  });
}

it.each<[list: ConditionName, chosen: Partial<Record<ConditionName, string>>, sent: string]>([
  ['judge', {}, 'field=judges searchtype=phrase'],
  ['judge', { judge: 'A', decision: 'Y', text: 'bail' }, 'field=judges searchtype=phrase'],
  ['from', { from: '1990', to: '2010' }, 'field=cd_year searchtype=phrase'],
  ['courts', { judge: 'A' }, 'field=ci_court searchtype=phrase'],
  ['month', { day: '25', year: '1999' }, 'dodday=25 field=dodmonth searchtype=phrase'],
  [
    'act1',
    { ...RANGE, judge: 'A' },
    'courts=SUPREME COURT startyear=1990 endyear=2010 field=act searchtype=phrase',
  ],
  [
    'sections1',
    { ...RANGE, act1: ACT },
    `courts=SUPREME COURT startyear=1990 endyear=2010 acts=${ACT} field=portsduesact,1949_prov searchtype=any`,
  ],
  [
    'result',
    { act2: ACT, sections2: '7', appellant: 'B', decision: 'Y', text: 'bail' },
    `acts=${ACT} sections=portsduesact,1949:7 appelant=B decision=Y q=bail field=case_result searchtype=phrase`,
  ],
])('asks for the list "%s" after %o', (list, chosen, sent) => {
  setUp(chosen).search(list);
  const common = ['journals', 'limit', 'offset', 'proximity', 'searchfield', 'sortby', 'sortorder'];
  const telling = asked.filter(([key]) => !common.includes(key));
  expect(telling.map((pair) => pair.join('=')).join(' ')).toBe(sent);
});

it('shows a code by its name and sends the code', async () => {
  const form = setUp({});
  form.search('month');
  await new Promise((resolve) => setTimeout(resolve));
  const options = form.options('month').reply() ?? [];
  expect(options.map(({ name }) => name)).toEqual(['March']);
  form.choose('month', options);
  expect(form.handedOn()).toMatchObject({ monthtype: '&dodmonth=', todobmonth: '3' });
});
