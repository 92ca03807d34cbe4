import { beforeEach, describe, expect, it } from 'vitest';
import { accountByEmail } from '../account-store';
import { refused } from '../http';
import { takePayment } from '../purchase/payments';
import { resetAll } from '../routes';
import { openBankField, sealBankField } from '../sealed-text';
import { account, ask } from '../testing';

beforeEach(resetAll);

interface Row {
  readonly id: string;
  readonly user_id: string;
  readonly payment_status: boolean;
  readonly registration_status: boolean;
  readonly sub_status: string;
  readonly bonusAmount: number;
}
interface Reply {
  readonly err_code: string;
  readonly count: number;
  readonly userList: readonly Row[];
  readonly total_bonus_price: number;
  readonly paid_bonus_price: number;
  readonly pending_bonus_price: number;
  readonly aStatus: number;
  readonly account_number: string;
  readonly adhar_number: string;
  readonly id: string;
  readonly postParams: { readonly reference_no: string; readonly amount: number };
}
type Fields = Record<string, string>;

const send = (request: string, fields: Fields = {}, who = 'reader') =>
  ask<Reply>(request, fields, account(who));

async function everyRow(path: string, fields: Fields, who?: string): Promise<readonly Row[]> {
  const rows: Row[] = [];
  for (;;) {
    const query = { ...fields, offset: String(rows.length) };
    const { err_code, count, userList } = await send(`GET ${path}`, query, who);
    if (err_code === 'NO_RECORDS') return rows;
    expect(count).toBeGreaterThanOrEqual(rows.length + userList.length);
    rows.push(...userList);
  }
}

const mira = { fname: 'Mira', lname: 'Das', email: 'mira@example.org', mobile: '9811111111' };

describe('referring', () => {
  it('follows a person from the first entry to the bonus', async () => {
    const typo = { ...mira, email: 'mria@example.org' };
    expect((await send('POST api/user/refer', typo, 'trial')).err_code).toBe('SUCCESS');
    const rows = () => everyRow('api/user/refer/users', { limit: '10' }, 'trial');
    const [{ id }] = await rows();
    const correct = (who: string) => send('PUT api/user/refer/update', { ...mira, id }, who);
    expect((await correct('reader')).err_code).toBe('ERR_UPDATE');
    expect((await correct('trial')).err_code).toBe('SUCCESS');
    expect(await rows()).toMatchObject([
      { email: mira.email, registration_status: false, payment_status: false },
    ]);

    const password = { password: 'a new reader', repassword: 'a new reader' };
    const registration = { ...mira, firstname: 'Mira', lastname: 'Das', pincode: '411001' };
    const registered = await send('POST opi/user/registerM', { ...registration, ...password });
    const code = { email: mira.email, id: registered.id, smscode: '123456' };
    await send('POST opi/user/confirm', code);
    expect(await rows()).toMatchObject([{ registration_status: true, payment_status: false }]);
    expect((await correct('trial')).err_code).toBe('ERR_UPDATE');

    const plan = { subId: '106' };
    const { postParams } = await ask<Reply>(
      'POST api/subscription/buy',
      plan,
      accountByEmail(mira.email),
    );
    const { reference_no, amount } = postParams;
    await send('POST opi/transaction/mconfirm', { reference_no, paymentId: takePayment(amount) });
    expect(await everyRow('api/user/refer/ledger', { category: 'pending' }, 'trial')).toEqual([
      { user_id: id, fname: 'Mira', lname: 'Das', bonusAmount: 580, bonusPaymentStatus: false },
    ]);
    expect(await send('GET api/user/refer/ledger/details', { userId: id }, 'trial')).toMatchObject({
      journal: 'Comprehensive',
      amount: 6844,
      bonusAmount: 580,
    });
  });

  it.each([
    [{}, 'ALLREADY_REFERRED'],
    [{ mobile: '9811111112' }, 'ALLREADY_REFERRED_EMAIL'],
    [{ email: 'other@example.org' }, 'ALLREADY_REFERRED_MOBILE'],
    [{ email: 'Reader@example.com' }, 'EMAIL_EXIST'],
    [{ email: 'other@example.org', mobile: '9800000011' }, 'MOBILE_EXIST'],
  ])('refuses %o after a first referral: %s', async (change, code) => {
    await send('POST api/user/refer', mira);
    const again = { ...mira, ...change };
    expect((await send('POST api/user/refer', again, 'trial')).err_code).toBe(code);
  });
});

it('has samples over several blocks, whose bonuses add up', async () => {
  const people = await everyRow('api/user/refer/users', { limit: '10' });
  expect(new Set(people.map(({ id }) => id)).size).toBe(people.length);
  expect(people.slice(0, 10).some((person) => person.payment_status)).toBe(false);
  expect(people.some(({ sub_status }) => sub_status === 'expire')).toBe(true);

  const totals = await send('GET api/user/refer/bonus/amount');
  for (const category of ['total', 'paid', 'pending'] as const) {
    const rows = await everyRow('api/user/refer/ledger', { category, limit: '20' });
    const sum = rows.reduce((total, { bonusAmount }) => total + bonusAmount, 0);
    expect(totals[`${category}_bonus_price`]).toBe(sum);
    expect(rows.length).toBeGreaterThan(category === 'total' ? 40 : 10);
  }
  expect(await everyRow('api/user/refer/ledger', { category: 'pending' }, 'criminal')).toEqual([]);
});

describe('bank details', () => {
  const details = { ifsc_code: 'BELM0AB12CD', account: '001234567890123456', pan: 'ABCDE1234F' };
  const sealed = (fields: Fields) =>
    Object.fromEntries(Object.entries(fields).map(([name, text]) => [name, sealBankField(text)]));
  const path = 'api/user/refer/account/details';

  it('come back digit for digit and are changed as a whole', async () => {
    expect((await send(`GET ${path}`, {}, 'trial')).aStatus).toBe(0);
    const add = (fields: Fields) =>
      send('POST api/user/referaccountdetails', { ...sealed(fields), status: '1' }, 'trial');
    expect((await add({ ...details, adhar: '123' })).err_code).toBe(refused);
    expect((await add({ ...details, adhar: '' })).err_code).toBe('success');
    expect((await add({ ...details, adhar: '' })).err_code).toBe('error_exist');

    const kept = async () => {
      const { account_number, adhar_number } = await send(`GET ${path}`, {}, 'trial');
      return [openBankField(account_number), openBankField(adhar_number)];
    };
    expect(await kept()).toEqual([details.account, '']);

    const change = (account_number: string) => {
      const { ifsc_code, pan: pan_number } = details;
      const fields = sealed({
        ifsc_code,
        account_number,
        pan_number,
        adhar_number: '012345678901',
      });
      return send('PUT api/user/refer_account/details/update', fields, 'trial');
    };
    expect((await change('1.2e17')).err_code).toBe('ERR_UPDATE');
    expect(await kept()).toEqual([details.account, '']);
    expect((await change('000000001')).err_code).toBe('SUCCESS');
    expect(await kept()).toEqual(['000000001', '012345678901']);
  });

  it('are sealed afresh each time, in lengths that clients can count on', () => {
    const [one, other] = [sealBankField('123456789012345'), sealBankField('123456789012345')];
    expect(one).not.toBe(other);
    expect(one).toMatch(/^[0-9a-f]{64}[\w+/]{22}==$/);
    const capitals = one.slice(0, 64).toUpperCase() + one.slice(64);
    expect(openBankField(capitals)).toBe('123456789012345');
    expect(sealBankField('123456789012345678')).toHaveLength(108);
    expect(openBankField(sealBankField(''))).toBe('');
    expect(openBankField('not sealed')).toBeUndefined();
  });
});
