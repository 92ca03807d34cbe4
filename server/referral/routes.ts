import { dayText } from '../calendar';
import { get, refused, signedIn, type Route } from '../http';
import { block } from '../listing';
import { addBankDetails, bankDetails, changeBankDetails } from './bank-details';
import { bonusTotals, ledgerDetails, ledgerRows } from './ledger';
import type { Person, Referral } from './referral';
import { correct, refer, referralsBy } from './referrals';

const offerEnds = 90;
const channels = ['Email', 'Instagram', 'Facebook', 'Twitter', 'whatsapp'];

export const referralRoutes: readonly Route[] = [
  signedIn('POST', 'api/user/refer', ({ account, form }) => ({
    json: { err_code: refer(account.email, personIn(form)) },
  })),
  signedIn('PUT', 'api/user/refer/update', ({ account, form }) => ({
    json: { err_code: correct(account.email, form.get('id'), personIn(form)) },
  })),
  get('api/user/refer/users', ({ account, query }) => ({
    json: listOf(referralsBy(account.email).map(referralRow), query),
  })),

  get('api/user/refer/bonus/amount', ({ account }) => ({ json: bonusTotals(account) })),
  get('api/user/refer/ledger', ({ account, query }) => ({
    json: listOf(ledgerRows(account, query.get('category')), query),
  })),
  get('api/user/refer/ledger/details', ({ account, query }) => ({
    json: ledgerDetails(account, query.get('userId')),
  })),

  get('api/user/refer/account/details', ({ account }) => ({ json: bankDetails(account) })),
  signedIn('POST', 'api/user/referaccountdetails', ({ account, form }) => ({
    json: addBankDetails(account, form),
  })),
  signedIn('PUT', 'api/user/refer_account/details/update', ({ account, form }) => ({
    json: changeBankDetails(account, form),
  })),

  get('api/user/referralLink', ({ account, query }) => {
    const source = query.get('source') ?? '';
    if (!channels.includes(source)) return { json: { err_code: refused } };
    const address = new URLSearchParams({ by: account.id, source });
    return {
      json: { err_code: 'success', referral_link: `https://library.example/join?${address}` },
    };
  }),
];

function personIn(form: URLSearchParams): Person {
  const field = (name: string) => form.get(name)?.trim() ?? '';
  return {
    fname: field('fname'),
    lname: field('lname'),
    email: field('email'),
    mobile: field('mobile'),
  };
}

function listOf<T>(rows: readonly T[], query: URLSearchParams) {
  const userList = block(rows, query, 10);
  if (!userList.length) return { err_code: 'NO_RECORDS' };
  return { err_code: 'SUCCESS', count: rows.length, userList };
}

function referralRow({ id, person, referred, registered, purchase }: Referral) {
  const lapsed = purchase && new Date(purchase.ends) < new Date();
  return {
    id,
    ...person,
    payment_status: Boolean(purchase),
    registration_status: Boolean(registered),
    sub_status: purchase ? (lapsed ? 'expire' : 'active') : '',
    dateOfReferral: dayText(referred),
    end_dateOfReferral: dayText(offerEnd(referred)),
    dateOfRgistration: registered ? dayText(registered) : '',
    end_dateOfRgistration: registered ? dayText(offerEnd(registered)) : '',
  };
}

function offerEnd(from: Date): Date {
  const end = new Date(from);
  end.setDate(end.getDate() + offerEnds);
  return end;
}
