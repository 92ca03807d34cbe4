/*
 * Drives the account requests through ask and checks both the replies and the state that they
 * leave on the sample reader. Each test starts from reset data, so none depends on what another
 * changed. The feedback test calls answerNow to pass the waiting time instead of sleeping.
 */
import { beforeEach, expect, it } from 'vitest';
import { refused } from '../http';
import { resetAll } from '../routes';
import { answerNow } from '../staff';
import { account, ask } from '../testing';

beforeEach(resetAll);

interface Reply {
  readonly err_code: string;
  readonly pdf: string;
  readonly user: { readonly fname: string; readonly mobile: string; readonly profileimage: string };
  readonly usersFeedback: readonly Record<string, string>[];
}

/**
 * Codes are compared exactly, and their letter case differs by request: "SUCCESS" for profile and
 * password, "success" for photo and feedback.
 */
const code = async (request: string, fields: Record<string, string>) =>
  (await ask<Reply>(request, fields)).err_code;

it('changes the name and the postal address, not the mobile number', async () => {
  const { mobile } = account('reader').profile;
  const fields = {
    fname: ' Asha Rani ',
    lname: 'Venkat',
    mobile: '',
    address: '4, Hill Road',
    city: 'Aranpur',
    pincode: '411002',
    state: 'Aranpur',
    country: 'IND',
  };
  expect(await code('POST api/user/profileupd', fields)).toBe('SUCCESS');
  // A first name of blanks alone is refused, and the profile read next must still show the name
  // from the request before, trimmed.
  expect(await code('POST api/user/profileupd', { ...fields, fname: ' ' })).not.toBe('SUCCESS');
  const { user } = await ask<Reply>('GET api/user/profile');
  expect(user).toMatchObject({ fname: 'Asha Rani', address: '4, Hill Road', mobile });
});

// Each row spoils one field of a valid form, and the empty row leaves it valid. Four letters are
// too short while the five of "fiver" pass, and "Fiver" fails as a repetition by its capital
// alone.
it.each([
  [{ currentPassword: 'library-2025' }, 'err_usr_605'],
  [{ newPassword: 'four', newPasswordRe: 'four' }, 'err_short_pass'],
  [{ newPasswordRe: 'Fiver' }, refused],
  [{}, 'SUCCESS'],
])('changes the password with %o: %s', async (change, expected) => {
  const reader = account('reader');
  // Gives the reader a token to lose: a changed password must leave 0 tokens, a refused change the
  // 1 opened here.
  reader.openSession();
  const fields = { currentPassword: 'library-2026', newPassword: 'fiver', newPasswordRe: 'fiver' };
  expect(await code('POST api/user/changepass', { ...fields, ...change })).toBe(expected);
  const changed = expected === 'SUCCESS';
  expect(reader.password).toBe(changed ? 'fiver' : 'library-2026');
  expect(reader.tokens.size).toBe(changed ? 0 : 1);
});

it('shows a new photo at a new address and takes nothing but JPEG', async () => {
  const { profileimage: before } = (await ask<Reply>('GET api/user/profile')).user;
  const script = { file: 'data:text/html;base64,PGI+' };
  expect(await code('POST api/admin/appImage', script)).not.toBe('success');
  const photo = { file: `data:image/jpeg;base64,${btoa('a photo')}`, fileName: 'query_1.jpeg' };
  expect(await code('POST api/admin/appImage', photo)).toBe('success');
  const { profileimage } = (await ask<Reply>('GET api/user/profile')).user;
  expect(profileimage).not.toBe(before);
  // The address that the profile gives is itself requested, split into path and query, so the test
  // covers storing and serving together.
  const [path, query] = profileimage.split('?');
  const { pdf: served } = await ask<Reply>(`GET ${path}`, new URLSearchParams(query), null);
  expect(served).toBe('a photo');
});

it('answers feedback after a while', async () => {
  const responses = async () =>
    (await ask<Reply>('GET api/legal/getuserfeedbackresponse')).usersFeedback;
  // Counted first because the reader begins with answered samples.
  const answered = (await responses()).length;
  // The blank after the last word is trimmed by the server, so 201 repetitions count as 201 words,
  // one above the limit.
  const words = (count: number) => ({ type: 'bug', details: 'word '.repeat(count) });
  expect(await code('POST api/user/feedback', words(201))).toBe('err_wrong_ip');
  expect(await code('POST api/user/feedback', words(200))).toBe('success');
  expect(await responses()).toHaveLength(answered);
  answerNow();
  expect(await responses()).toHaveLength(answered + 1);
  expect((await responses())[0]).toMatchObject({
    feedbackType: 'bug',
    feedbackResponse: expect.stringContaining('Thank you'),
  });
});
