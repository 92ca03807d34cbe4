import { accountByEmail } from './account-store';
import type { Answer, Route } from './http';
import { openSealedText } from './sealed-text';

const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" fill="#dfe5ec"/><circle cx="48" cy="37" r="17" fill="#6b7c93"/><path d="M14 96c2-24 16-34 34-34s32 10 34 34z" fill="#6b7c93"/></svg>`;

export const signInRoutes: readonly Route[] = [
  { method: 'POST', path: 'opi/mlogin', open: true, answer: ({ form }) => signIn(form) },
  {
    method: 'GET',
    path: 'api/user/profile',
    answer: ({ account }) => ({ json: { err_code: 'success', user: account?.profile } }),
  },
  {
    method: 'GET',
    path: 'opi/user/picture',
    open: true,
    answer: () => ({ bytes: Buffer.from(picture), type: 'image/svg+xml' }),
  },
  {
    method: 'GET',
    path: 'api/admin/AppsVersion',
    answer: () => ({ json: { err_code: 'success', AppVersionDetail: { AppVersion: '1.0.0' } } }),
  },
];

function signIn(form: URLSearchParams): Answer {
  const account = accountByEmail(form.get('email') ?? '');
  if (!account) return { json: { err_code: 'err_auth_001' } };
  if (openSealedText(form.get('password') ?? '') !== account.password)
    return { json: { err_code: 'err_wrong_creds' } };
  if (!account.mobileAllowed) return { json: { err_code: 'err_portal_not_allowed' } };
  if (!account.confirmed) return { json: { err_code: 'err_usr_005' } };
  return { json: { err_code: 'SUCCESS', token: account.openSession() } };
}
