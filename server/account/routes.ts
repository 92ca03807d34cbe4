/*
 * Binds the web paths of an account to their handlers. The signed-in ones work on the account of
 * the request and the posted form. The two functions that change the profile and the password
 * check the whole form before they write to the Account, so a refused request leaves it as it was,
 * and they tell the outcome through err_code.
 */
import type { Account } from '../accounts';
import { get, open, refused, signedIn, type Route } from '../http';
import { feedbackResponses, giveFeedback } from './feedback';
import { keepPicture, picture } from './picture';

const shortestPassword = 5;

export const accountRoutes: readonly Route[] = [
  get('api/user/profile', ({ account }) => ({
    json: { err_code: 'success', user: account.profile },
  })),
  signedIn('POST', 'api/user/profileupd', ({ account, form }) => ({
    json: changeProfile(account, form),
  })),
  signedIn('POST', 'api/user/changepass', ({ account, form }) => ({
    json: { err_code: changePassword(account, form) },
  })),
  signedIn('POST', 'api/admin/appImage', ({ account, form }) => ({
    json: keepPicture(account, form),
  })),
  open('GET', 'opi/user/picture', ({ query }) => picture(query)),
  get('api/legal/getuserfeedbackresponse', ({ account }) => ({ json: feedbackResponses(account) })),
  signedIn('POST', 'api/user/feedback', ({ account, form }) => ({
    json: giveFeedback(account, form),
  })),
  open('POST', 'opi/o/contactus', ({ form }) => {
    const complete = ['name', 'email', 'message'].every((field) => form.get(field)?.trim());
    return { json: { err_code: complete ? 'SUCCESS' : refused } };
  }),
];

/** The address and the mobile number of an account stay as they were registered. */
function changeProfile({ profile }: Account, form: URLSearchParams) {
  // A form that lacks one of these, or has only spaces in it, is refused whole; other keys it
  // sends are ignored.
  const fields = ['fname', 'lname', 'address', 'city', 'pincode', 'state', 'country'] as const;
  if (!fields.every((field) => form.get(field)?.trim())) return { err_code: refused };
  for (const field of fields) profile[field] = form.get(field)?.trim() ?? '';
  return { err_code: 'SUCCESS' };
}

function changePassword(account: Account, form: URLSearchParams): string {
  const password = form.get('newPassword') ?? '';
  if (form.get('currentPassword') !== account.password) return 'err_usr_605';
  // The checks stop at the first failure: "abcd" has 4 characters and gives err_short_pass even if
  // the repeat differs too.
  if (password.length < shortestPassword) return 'err_short_pass';
  if (password !== form.get('newPasswordRe')) return refused;
  account.password = password;
  // Drops the tokens of all sessions, the one that asks included.
  account.tokens.clear();
  return 'SUCCESS';
}
