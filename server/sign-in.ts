/*
 * Signs a user in from a form with email and password and answers every refusal with its own code;
 * a second route reports a fixed app version.
 */
import { accountByEmail } from './account-store';
import type { Answer, Route } from './http';
import { openSealedText } from './sealed-text';

export const signInRoutes: readonly Route[] = [
  { method: 'POST', path: 'opi/mlogin', open: true, answer: ({ form }) => signIn(form) },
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
  // Both account checks follow the password check, so their codes appear only after a matching
  // password. The session is opened last, so a refused sign-in leaves none behind.
  if (!account.mobileAllowed) return { json: { err_code: 'err_portal_not_allowed' } };
  if (!account.confirmed) return { json: { err_code: 'err_usr_005' } };
  return { json: { err_code: 'SUCCESS', token: account.openSession() } };
}
