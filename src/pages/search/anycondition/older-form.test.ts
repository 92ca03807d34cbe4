/*
 * Checks which query the older form sends for a list and which choices it makes of the reply. Only
 * the outer services are replaced: the fake request notes its query in asked and answers with
 * whatever reply holds at that moment, so a test has to set reply before it searches. setUp builds
 * a form with one ticked journal and the page's two defaults, and the tests then work through the
 * form's own methods.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, expect, it } from 'vitest';
import { Http } from '../../../device/http';
import { JsonHttp } from '../../../device/json-http';
import { Notices } from '../../../providers/notices';
import { Session } from '../../../providers/session';
import { JournalChoice } from '../journal-choice';
import { olderForm, optionOf, type ConditionName } from './older-form';

/**
 * Blanks, brackets and capitals are there to be changed by olderActKey, while the comma stays:
 * portsduesact,1949.
 */
const ACT = 'Ports (Dues) Act, 1949';
const RANGE = { courts: 'SUPREME COURT', from: '1990', to: '2010' };

let asked: readonly (readonly [key: string, value: string])[];
let reply: object;

beforeEach(() => {
  reply = {};
  const request = (_: string, address: string) => {
    // The pairs are kept decoded and in the order sent, so the expectations below check the order
    // too.
    asked = [...new URLSearchParams(address.split('?')[1])];
    return Promise.resolve({ data: JSON.stringify(reply) });
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: Http, useValue: { request } },
      { provide: JsonHttp, useValue: {} },
      { provide: Notices, useValue: {} },
      { provide: Session, useValue: {} },
    ],
  });
});

function setUp(chosen: Partial<Record<ConditionName, string>>) {
  return TestBed.runInInjectionContext(() => {
    const sc = { id: 'sc', court: 'Supreme Court', checked: true, disabled: false };
    const form = olderForm(new JournalChoice(true, [sc]));
    const values = { searchIn: 'both', match: 'phrase', ...chosen };
    // The defaults go in first and then the case's own values as written, so a case names an act
    // before its sections.
    for (const [name, value] of Object.entries(values) as [ConditionName, string][]) {
      form.choose(name, [optionOf(name, value)]);
    }
    return form;
  });
}

// In the month case the year does not narrow the list, since day, month and year stand beside one
// another, but the day is still sent because month names it in after. In the first act1 case
// courts, from and to are all chosen, so they alone are sent and the judge is left out.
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
  // The query is read straight after this call without waiting, so search() has to send its
  // request synchronously.
  setUp(chosen).search(list);
  const common = ['journals', 'limit', 'offset', 'proximity', 'searchfield', 'sortby', 'sortorder'];
  const telling = asked.filter(([key]) => !common.includes(key));
  expect(telling.map((pair) => pair.join('=')).join(' ')).toBe(sent);
});

async function offered(form: ReturnType<typeof setUp>, list: ConditionName) {
  form.search(list);
  // A timer fires only after the promise callbacks already queued, which gives the faked reply
  // time to reach the list.
  await new Promise((resolve) => setTimeout(resolve));
  return form.options(list).reply() ?? [];
}

// A lone string counts as a list of one, and null entries are dropped. In the object with keys 1
// and 0, JavaScript lists whole-number keys in ascending order, so 34 comes before 7.
it.each<[list: ConditionName, sent: object, names: readonly string[]]>([
  ['judge', { judges: ['A', null, 'B'], count: 2 }, ['A', 'B']],
  ['judge', { err_code: 'SUCCESS', judges: 'A' }, ['A']],
  ['judge', { err_code: 'success' }, []],
  ['sections1', { err_code: 'success', whatever: { 1: '7', 0: 34 } }, ['34', '7']],
  ['sections1', { whatever: ['7'], error: 'none' }, ['7']],
  ['sections1', { err_code: 'err_other' }, []],
])('offers in the list "%s", for the reply %j, %j', async (list, sent, names) => {
  reply = sent;
  const options = await offered(setUp({ act1: ACT }), list);
  expect(options.map(({ name }) => name)).toEqual(names);
});

it('shows a code by its name and sends the code', async () => {
  const form = setUp({});
  reply = { dodmonth: ['3'] };
  const options = await offered(form, 'month');
  expect(options.map(({ name }) => name)).toEqual(['March']);
  form.choose('month', options);
  expect(form.handedOn()).toMatchObject({ todobmonth: '3' });
});
