/*
 * Lists the routes for signing in, registering, confirming and resetting a password, along with
 * what can be read before signing in. Each entry hands the form or query to a function and wraps
 * the result as JSON, so a refusal travels as an `err_code` in the body and not as an HTTP status.
 * All are open to anybody except the app version, which needs a session. The e-citations go to
 * visitors too, but a signed-in account without an active subscription is refused; a limit that is
 * missing, zero or not a number becomes 10.
 */
import { accountByEmail } from '../account-store';
import { get, open, refused, type Route } from '../http';
import { latestCitations } from '../library/latest';
import { placesOf } from '../pincodes';
import { openSealedText } from '../sealed-text';
import { bonusPlans } from './bonus-plans';
import { askForReset, choosePassword, verifyResetCode } from './password-reset';
import { addressedAccount, confirm, register, registerMobile } from './registration';

/** Signing in and registering, and what a visitor sees before. */
export const entryRoutes: readonly Route[] = [
  open('POST', 'opi/mlogin', ({ form }) => ({ json: signIn(form) })),
  get('api/admin/AppsVersion', () => ({
    json: { err_code: 'success', AppVersionDetail: { AppVersion: '1.0.0' } },
  })),

  open('GET', 'opi/user/getPincode', ({ query }) => ({
    json: { UserPincode: placesOf(query.get('pincode') ?? '') },
  })),
  open('POST', 'opi/user/registerM', ({ form }) => ({ json: register(form) })),
  open('POST', 'opi/user/confirm', ({ form }) => ({ json: confirm(form) })),
  open('POST', 'opi/mobile/verification', ({ form }) => {
    const account = accountByEmail(form.get('email') ?? '');
    // An address without an account answers `false`, and its undefined `user_id` drops out of the
    // JSON.
    return { json: { mobileverified: account?.confirmed ?? false, user_id: account?.id } };
  }),
  open('POST', 'opi/user/mobile/register', ({ form }) => ({ json: registerMobile(form) })),
  open('POST', 'opi/user/mobile/resendotp', ({ form }) => ({
    json: { err_code: addressedAccount(form) ? 'success' : refused },
  })),

  open('POST', 'opi/user/reset', ({ form }) => ({ json: askForReset(form) })),
  open('POST', 'opi/user/web/verifyotp', ({ form }) => ({ json: verifyResetCode(form) })),
  open('POST', 'opi/user/web/resendotp', ({ form }) => ({
    json: { err_code: addressedAccount(form) ? 'SUCCESS' : 'ERR_DB' },
  })),
  open('POST', 'opi/user/reset/confirm', ({ form }) => ({ json: choosePassword(form) })),

  open('GET', 'opi/ecitation', ({ account, query }) => ({
    json:
      account && !account.activeSubscriptions.length
        ? { err_code: 'err_sub_100' }
        : { err_code: 'success', ...latestCitations(Number(query.get('limit')) || 10) },
  })),
  open('GET', 'opi/user/FreeTrailMSG', () => ({
    json: {
      err_code: 'SUCCESS',
      trail_MSG: 'Register today and read every journal free of charge for 7 days.',
    },
  })),
  open('GET', 'opi/o/referral/bonus', () => ({
    json: { err_code: 'SUCCESS', bonus_plans: bonusPlans },
  })),
];

/**
 * Checks run from the address to the password and then to the state of the account, so only a
 * caller with the right password learns that the account is barred or unconfirmed. A session is
 * opened last, once nothing can refuse any more.
 */
function signIn(form: URLSearchParams) {
  const account = accountByEmail(form.get('email') ?? '');
  if (!account) return { err_code: 'err_auth_001' };
  // The form carries the password sealed; it is opened first and then compared with the stored
  // one.
  if (openSealedText(form.get('password') ?? '') !== account.password)
    return { err_code: 'err_wrong_creds' };
  if (!account.mobileAllowed) return { err_code: 'err_portal_not_allowed' };
  if (!account.confirmed) return { err_code: 'err_usr_005' };
  return { err_code: 'SUCCESS', token: account.openSession() };
}
