/*
 * Stores an account's photo in memory and serves it by the account's id. The time in the address
 * only makes it differ, as picture reads nothing but "of". An unknown id and an account without a
 * photo both get the drawn placeholder.
 */
import { accountById } from '../account-store';
import type { Account } from '../accounts';
import { refused, type Answer } from '../http';

const placeholder = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" fill="#dfe5ec"/><circle cx="48" cy="37" r="17" fill="#6b7c93"/><path d="M14 96c2-24 16-34 34-34s32 10 34 34z" fill="#6b7c93"/></svg>`;

export function keepPicture(account: Account, form: URLSearchParams) {
  // The whole value must match; otherwise the empty array leaves photo undefined and the old
  // picture stays.
  const [, photo] = /^data:image\/jpeg;base64,([\w+/]+=*)$/.exec(form.get('file') ?? '') ?? [];
  if (!photo) return { err_code: refused };
  account.picture = Buffer.from(photo, 'base64');
  // A new address, so that no client shows the old picture from its cache.
  const address = new URLSearchParams({ of: account.id, taken: String(Date.now()) });
  account.profile.profileimage = `opi/user/picture?${address}`;
  return { err_code: 'success' };
}

export function picture(query: URLSearchParams): Answer {
  const photo = accountById(query.get('of') ?? '')?.picture;
  return photo
    ? { bytes: photo, type: 'image/jpeg' }
    : { bytes: Buffer.from(placeholder), type: 'image/svg+xml' };
}
