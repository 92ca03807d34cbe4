/*
 * Answers the steps by which an account gets a new password: finding it by email, checking a code,
 * and setting the password. The steps are tied together by `mayResetPassword` on the account,
 * which the check sets and the confirmation demands.
 */
import { accountByEmail } from './account-store';
import type { Route } from './http';
import { addressedAccount, expiredCode, oneTimeCode } from './registration';

export const passwordResetRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: 'opi/user/reset',
    open: true,
    answer: ({ form }) => {
      const account = accountByEmail(form.get('email') ?? '');
      return {
        json: account ? { err_code: 'success', id: account.id } : { err_code: 'ERR_USR_404' },
      };
    },
  },
  {
    method: 'POST',
    path: 'opi/user/web/verifyotp',
    open: true,
    answer: (request) => {
      const account = addressedAccount(request);
      const code = request.form.get('smscode');
      // Tested before the general refusal, which would otherwise answer this code with
      // ERR_USR_005.
      if (account && code === expiredCode) return { json: { err_code: 'OTP expired' } };
      if (!account || code !== oneTimeCode) return { json: { err_code: 'ERR_USR_005' } };
      account.mayResetPassword = true;
      return { json: { err_code: 'SUCCESS' } };
    },
  },
  {
    method: 'POST',
    path: 'opi/user/web/resendotp',
    open: true,
    answer: (request) => ({ json: { err_code: addressedAccount(request) ? 'SUCCESS' : 'ERR_DB' } }),
  },
  {
    method: 'POST',
    path: 'opi/user/reset/confirm',
    open: true,
    answer: (request) => {
      const account = addressedAccount(request);
      const password = request.form.get('password');
      if (!account?.mayResetPassword || !password) return { json: { err_code: 'ERR_USR_500' } };
      // A mismatch leaves the permission standing, so the client can repeat this step without a
      // new code.
      if (password !== request.form.get('repassword'))
        return { json: { err_code: 'err_pass_mismatch' } };
      account.password = password;
      // One accepted code allows one change; another needs the code checked again.
      account.mayResetPassword = false;
      account.tokens.clear();
      return { json: { err_code: 'SUCCESS' } };
    },
  },
];
