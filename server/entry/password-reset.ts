/*
 * Takes a forgotten password through three steps: find the account by email, check the code, store
 * the new password. The steps share the `mayResetPassword` flag on the account, which a right code
 * raises and a completed change lowers, so a second change needs the code again.
 */
import { accountByEmail } from '../account-store';
import { addressedAccount, expiredCode, oneTimeCode } from './registration';

export function askForReset(form: URLSearchParams) {
  const account = accountByEmail(form.get('email') ?? '');
  return account ? { err_code: 'success', id: account.id } : { err_code: 'ERR_USR_404' };
}

export function verifyResetCode(form: URLSearchParams) {
  const account = addressedAccount(form);
  const code = form.get('smscode');
  // Only an id and email that match learn that the code expired; others fall through to
  // ERR_USR_005.
  if (account && code === expiredCode) return { err_code: 'OTP expired' };
  if (!account || code !== oneTimeCode) return { err_code: 'ERR_USR_005' };
  account.mayResetPassword = true;
  return { err_code: 'SUCCESS' };
}

export function choosePassword(form: URLSearchParams) {
  const account = addressedAccount(form);
  const password = form.get('password');
  if (!account?.mayResetPassword || !password) return { err_code: 'ERR_USR_500' };
  if (password !== form.get('repassword')) return { err_code: 'err_pass_mismatch' };
  account.password = password;
  account.mayResetPassword = false;
  account.tokens.clear();
  return { err_code: 'SUCCESS' };
}
