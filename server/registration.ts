import { accountByEmail, accountById, addAccount } from './account-store';
import type { Account } from './accounts';
import type { Request, Route } from './http';
import { placesOf } from './pincodes';
import { noteRegistration } from './referral/referrals';
import { subscribe } from './subscriptions';

export const oneTimeCode = '123456';
export const expiredCode = '000000';

const notReferred = 'you can not register until and unless you are referred by some other user.';

export const registrationRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'opi/user/getPincode',
    open: true,
    answer: ({ query }) => ({ json: { UserPincode: placesOf(query.get('pincode') ?? '') } }),
  },
  {
    method: 'POST',
    path: 'opi/user/registerM',
    open: true,
    answer: ({ form }) => {
      const refusal = refusalOf(form);
      return {
        json: refusal ? { err_code: refusal } : { err_code: 'success', id: register(form).id },
      };
    },
  },
  {
    method: 'POST',
    path: 'opi/user/confirm',
    open: true,
    answer: (request) => {
      const account = addressedAccount(request);
      if (!account || request.form.get('smscode') !== oneTimeCode)
        return { json: { err_code: 'ERR_USR_005' } };
      confirm(account);
      return { json: { err_code: 'SUCCESS' } };
    },
  },
  {
    method: 'POST',
    path: 'opi/mobile/verification',
    open: true,
    answer: ({ form }) => {
      const account = accountByEmail(form.get('email') ?? '');
      return { json: { mobileverified: account?.confirmed ?? false, user_id: account?.id } };
    },
  },
  {
    method: 'POST',
    path: 'opi/user/mobile/register',
    open: true,
    answer: ({ form }) => {
      const refusal = refusalOf(form);
      if (refusal) return { json: { err_code: refusal } };
      const known = accountByEmail(form.get('email') ?? '') !== undefined;
      return {
        json: { err_code: known ? 'MOBILE_UPDATED' : 'success', user_id: register(form).id },
      };
    },
  },
  {
    method: 'POST',
    path: 'opi/user/mobile/resendotp',
    open: true,
    answer: (request) => ({ json: { err_code: addressedAccount(request) ? 'success' : 'ERR_DB' } }),
  },
];

/** The account that a form names by both its id and its address. */
export function addressedAccount({ form }: Request): Account | undefined {
  const account = accountById(form.get('id') ?? '');
  return account && account === accountByEmail(form.get('email') ?? '') ? account : undefined;
}

function refusalOf(form: URLSearchParams): string | undefined {
  const email = form.get('email')?.trim() ?? '';
  const password = form.get('password');
  if (!email || !password) return 'ERR_USR_400';
  if (email.startsWith('unreferred')) return notReferred;
  if (accountByEmail(email)?.confirmed) return 'ERR_USR_001';
  if (password !== form.get('repassword')) return 'err_pass_mismatch';
  if (!placesOf(form.get('pincode') ?? '').length) return 'err_invalid_pincode';
  return undefined;
}

function register(form: URLSearchParams): Account {
  const field = (name: string) => form.get(name)?.trim() ?? '';
  return addAccount(form.get('password') ?? '', {
    fname: field('firstname'),
    lname: field('lastname'),
    mobile: field('mobile'),
    phone: '',
    address: field('address'),
    city: field('city'),
    country: field('country'),
    pincode: field('pincode'),
    state: field('state'),
    email: field('email'),
    profileimage: 'opi/user/picture',
    subscriptions: [],
  });
}

function confirm(account: Account): void {
  if (account.confirmed) return;
  account.confirmed = true;
  noteRegistration(account.email);
  account.profile.subscriptions = [
    subscribe({
      journal: 'Comprehensive',
      description: 'Free Trial',
      duration: 7,
      unit: 'Days',
      endsIn: 7,
    }),
  ];
}
