/*
 * Tests the server over real HTTP, from sign-in and registration to the control addresses and the
 * files of the built app. One server on a free port serves a temporary folder to the whole file,
 * and the state it holds is reset before each test. The helpers post forms, send tokens, seal
 * passwords as a client does and set faults, so that the tests read as sequences of requests.
 * Within a test the order of requests matters, since accounts, codes and faults carry over from
 * one request to the next.
 */
import { createCipheriv, pbkdf2Sync, randomBytes } from 'node:crypto';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { environment } from '../src/environments/environment';
import { createServer } from './server';

let server: Server;
let origin: string;
let folder: string;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'served-'));
  await mkdir(join(folder, 'app'));
  // This file lies beside the served folder, not in it, so that the last tests can ask for
  // something that exists but must not be found.
  await writeFile(join(folder, 'secret.txt'), 'secret');
  await writeFile(join(folder, 'app/index.html'), 'start page');
  await writeFile(join(folder, 'app/main-Ab_D-234.js'), 'code');
  server = createServer(join(folder, 'app'));
  // Port 0 lets the system pick a free one. The address is known only once the server listens, so
  // origin has to be set after this wait.
  await new Promise<void>((started) => server.listen(0, '127.0.0.1', started));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});

afterAll(async () => {
  server.close();
  await rm(folder, { recursive: true });
});

// Three calls, because accounts, faults and recorded requests are cleared at separate addresses. A
// fault without a count would otherwise reach into the next test, and old records would upset the
// tests that expect an exact list.
beforeEach(async () => {
  await fetch(`${origin}dev/reset`, { method: 'POST' });
  await fetch(`${origin}dev/faults`, { method: 'DELETE' });
  await fetch(`${origin}dev/requests`, { method: 'DELETE' });
});

type Reply = Record<string, unknown>;

async function post(path: string, fields: Record<string, string>): Promise<Reply> {
  // URLSearchParams as a body makes fetch send the form content type, without which the server
  // would leave the form empty.
  const reply = await fetch(origin + path, { method: 'POST', body: new URLSearchParams(fields) });
  return (await reply.json()) as Reply;
}

function get(path: string, authorization?: string): Promise<Response> {
  return fetch(origin + path, { headers: authorization ? { authorization } : {} });
}

/**
 * The counterpart of openSealedText, written out here so that the format itself is tested and not
 * just a round trip. The salt goes into the key as raw bytes and travels as hex, and the server
 * turns it back into the same bytes. A dollar sign can part the three because neither base64 nor
 * hex contains one.
 */
function seal(text: string): string {
  const [salt, iv] = [randomBytes(16), randomBytes(16)];
  const cipher = createCipheriv(
    'aes-128-cbc',
    pbkdf2Sync(environment.passPhrase, salt, 100, 16, 'sha1'),
    iv,
  );
  const sealed = cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
  return [sealed, salt.toString('hex'), iv.toString('hex')].join('$');
}

function signIn(email: string, password = 'library-2026'): Promise<Reply> {
  return post('opi/mlogin', { email, password: seal(password), isMobileUser: 'true' });
}

function putFault(fault: object): Promise<Response> {
  return fetch(`${origin}dev/faults`, { method: 'PUT', body: JSON.stringify(fault) });
}

describe('signing in', () => {
  it.each([
    ['reader@example.com', 'library-2026', 'SUCCESS'],
    ['expired@example.com', 'library-2026', 'SUCCESS'],
    ['reader@example.com', 'library-2025', 'err_wrong_creds'],
    ['nobody@example.com', 'library-2026', 'err_auth_001'],
    ['new@example.com', 'library-2026', 'err_usr_005'],
    ['staff@example.com', 'library-2026', 'err_portal_not_allowed'],
  ])('%s with %s: %s', async (email, password, code) => {
    expect((await signIn(email, password)).err_code).toBe(code);
  });

  // The clear text has no salt or iv, so it does not open. The answer is the same as for a wrong
  // password.
  it('refuses a password sent in clear', async () => {
    const reply = await post('opi/mlogin', {
      email: 'reader@example.com',
      password: 'library-2026',
    });
    expect(reply.err_code).toBe('err_wrong_creds');
  });

  it('opens the profile to the quoted token only', async () => {
    const { token } = await signIn('ending@example.com');
    const reply = await get('api/user/profile', `Bearer "${token}"`);
    expect(await reply.json()).toMatchObject({
      err_code: 'success',
      user: { email: 'ending@example.com' },
    });
    // In turn: no header, a good token without its quotes, the word null in quotes, and a token
    // that was never given out. The profile is not the address at which unquoted tokens count.
    for (const refused of [undefined, `Bearer ${token}`, 'Bearer "null"', 'Bearer "stale"']) {
      expect((await get('api/user/profile', refused)).status).toBe(401);
    }
  });

  it('shows the latest citations to visitors, not to readers whose subscriptions have ended', async () => {
    // The quoted null matches the token pattern but belongs to no account, so the request counts
    // as a visitor's. The second half signs in for real and gets a refusal where the visitor got
    // ten citations.
    const visitor = (await (
      await get('opi/ecitation?limit=10&offset=0', 'Bearer "null"')
    ).json()) as Reply;
    expect(visitor.err_code).toBe('success');
    expect(visitor.citation).toHaveLength(10);
    const { token } = await signIn('expired@example.com');
    expect(await (await get('opi/ecitation', `Bearer "${token}"`)).json()).toEqual({
      err_code: 'err_sub_100',
    });
  });
});

describe('registering', () => {
  const form = {
    firstname: 'Mira',
    lastname: 'Das',
    email: 'mira@example.com',
    mobile: '9800000099',
    password: 'a new reader',
    repassword: 'a new reader',
    pincode: '411001',
  };

  it('lets a new reader in once the code is confirmed', async () => {
    // The question mark at the end only leaves the query empty; the route is the same as without
    // it.
    const { id, err_code } = await post('opi/user/registerM?', form);
    expect(err_code).toBe('success');
    // Right password, but the account is not confirmed yet. The lower-case code here and the
    // upper-case ERR_USR_005 for a wrong confirmation code are different answers, and the
    // comparison is exact.
    expect((await signIn(form.email, form.password)).err_code).toBe('err_usr_005');

    const confirm = (smscode: string) =>
      post('opi/user/confirm', { email: form.email, id: String(id), smscode });
    expect((await confirm('654321')).err_code).toBe('ERR_USR_005');
    expect((await confirm('123456')).err_code).toBe('SUCCESS');

    const { token } = await signIn(form.email, form.password);
    const { user } = (await (await get('api/user/profile', `Bearer "${token}"`)).json()) as {
      user: Reply;
    };
    // toMatchObject compares the length of arrays too, so the new reader must have exactly one
    // subscription.
    expect(user.subscriptions).toMatchObject([{ description: 'Free Trial', expired: false }]);
  });

  it.each([
    [{ email: 'Reader@example.com' }, 'ERR_USR_001'],
    [
      { email: 'unreferred@example.com' },
      'you can not register until and unless you are referred by some other user.',
    ],
    [{ repassword: 'another' }, 'err_pass_mismatch'],
    [{ pincode: '999999' }, 'err_invalid_pincode'],
  ])('refuses %o', async (change, code) => {
    // Each row changes one field of a form that is otherwise accepted, so the code can be put down
    // to that field. The first address differs from a sample account's only in its capital letter.
    expect((await post('opi/user/registerM?', { ...form, ...change })).err_code).toBe(code);
  });
});

it('sets a new password only after a right code', async () => {
  const email = 'reader@example.com';
  const { id } = await post('opi/user/reset', { email });
  const account = { email, id: String(id) };
  const choose = () =>
    post('opi/user/reset/confirm', {
      ...account,
      password: 'changed it',
      repassword: 'changed it',
    });
  const verify = async (smscode: string) =>
    (await post('opi/user/web/verifyotp', { ...account, smscode })).err_code;

  // The steps build on each other: '000000' plays the expired code and '1' a wrong one. Neither
  // may unlock the change, which the first choose() checks before the right code is sent.
  expect(await verify('000000')).toBe('OTP expired');
  expect(await verify('1')).toBe('ERR_USR_005');
  expect((await choose()).err_code).toBe('ERR_USR_500');
  expect(await verify('123456')).toBe('SUCCESS');
  expect((await choose()).err_code).toBe('SUCCESS');
  // Both sign-ins are needed: one shows that the old password has stopped working, the other that
  // the new one has taken its place.
  expect((await signIn(email)).err_code).toBe('err_wrong_creds');
  expect((await signIn(email, 'changed it')).err_code).toBe('SUCCESS');
});

describe('control address', () => {
  const message = 'opi/user/FreeTrailMSG';

  it('answers matching requests with a fault as often as asked', async () => {
    // The first request lacks the matching query and must not use up one of the two times. The
    // next two get 403, and the fourth finds the fault spent.
    await putFault({ path: message, match: 'field=act', status: 403, times: 2 });
    const statuses = [];
    for (const query of ['', '?field=act', '?field=act', '?field=act'])
      statuses.push((await get(message + query)).status);
    expect(statuses).toEqual([200, 403, 403, 200]);
  });

  it('sends a code, an unreadable body, or nothing at all', async () => {
    await putFault({ path: message, errCode: 'err_solr' });
    expect(await (await get(message)).json()).toEqual({ err_code: 'err_solr' });
    await putFault({ path: message, body: 'not json' });
    expect(await (await get(message)).text()).toBe('not json');
    // No count is given with these faults, so this one would go on dropping requests until the
    // DELETE below.
    await putFault({ path: message, drop: true });
    await expect(get(message)).rejects.toThrow();
    await fetch(`${origin}dev/faults`, { method: 'DELETE' });
    expect((await get(message)).status).toBe(200);
  });

  // The client sees a failure although the account was made. The second request proves it, since
  // the verification finds a user_id for the lost address.
  it('loses the answer to a request that it has served', async () => {
    const path = 'opi/user/registerM';
    const form = { email: 'lost@example.com', password: 'p', repassword: 'p', pincode: '411001' };
    await putFault({ path, drop: 'answer', times: 1 });
    await expect(post(path, form)).rejects.toThrow();
    expect(await post('opi/mobile/verification', form)).toHaveProperty('user_id');
  });

  it('ends a delay when the faults are mended', async () => {
    // A minute is far beyond the time a test may take by default, so the test can pass only if the
    // DELETE cuts the wait short.
    await putFault({ path: message, delay: 60_000, errCode: 'err_late', times: 1 });
    const late = get(message);
    // The server records a request and takes its fault without a pause in between. Once the record
    // shows up, the fault has been taken and its code is still sent after the DELETE.
    await expect.poll(async () => (await get('dev/requests')).json()).toHaveLength(1);
    await fetch(`${origin}dev/faults`, { method: 'DELETE' });
    expect(await (await late).json()).toEqual({ err_code: 'err_late' });
  });

  it('makes the servers answer in other shapes until the next reset', async () => {
    // No place has the pincode 1, so the usual shape is an empty list under its key. In the other
    // shape the key itself is missing.
    const places = async () => (await get('opi/user/getPincode?pincode=1')).json();
    const setShapes = (shapes: string) =>
      fetch(`${origin}dev/shapes`, { method: 'PUT', body: shapes });
    expect((await setShapes('odd')).status).toBe(400);
    expect(await places()).toEqual({ UserPincode: [] });
    await setShapes('other');
    expect(await places()).toEqual({});
    await fetch(`${origin}dev/reset`, { method: 'POST' });
    expect(await places()).toEqual({ UserPincode: [] });
  });

  // Addresses under dev/ are answered before anything is recorded. Queries and bodies are kept as
  // sent, hence %20 and %40.
  it('lists the requests in order, without its own', async () => {
    await get(`${message}?q=a%20b`);
    await post('opi/mobile/verification', { email: 'reader@example.com' });
    expect(await (await get('dev/requests')).json()).toMatchObject([
      { method: 'GET', path: message, query: 'q=a%20b', body: '' },
      { method: 'POST', path: 'opi/mobile/verification', body: 'email=reader%40example.com' },
    ]);
  });
});

describe('the built app', () => {
  it('caches hashed files only and opens the start page at page addresses', async () => {
    // The hash in this name contains an underscore and a hyphen, and must still be recognised as
    // one.
    const code = await get('main-Ab_D-234.js');
    expect(code.headers.get('cache-control')).toContain('immutable');
    // An address without an extension is taken for a page of the app and gets the start page,
    // while a missing script gets 404.
    const page = await get('login');
    expect(await page.text()).toBe('start page');
    expect(page.headers.get('cache-control')).toBe('no-cache');
    expect((await get('missing.js')).status).toBe(404);
  });

  // fetch unpacks the body by itself, so the text is readable although the header says gzip. A
  // matching tag brings 304 with no body. After the second write the old tag no longer fits, and
  // the file is sent whole.
  it('sends a file compressed, and again only after it has changed', async () => {
    const write = (text: string) => writeFile(join(folder, 'app/notes.txt'), text);
    const ask = async (tag = '') => {
      const reply = await fetch(`${origin}notes.txt`, { headers: { 'if-none-match': tag } });
      return [reply.status, await reply.text(), reply.headers.get('content-encoding')];
    };
    await write('notes');
    expect(await ask()).toEqual([200, 'notes', 'gzip']);
    const tag = (await get('notes.txt')).headers.get('etag')!;
    expect(await ask(tag)).toEqual([304, '', null]);
    await write('later notes');
    expect(await ask(tag)).toEqual([200, 'later notes', 'gzip']);
  });

  it.each(['/../secret.txt', '/..%2fsecret.txt', '/%2e%2e/secret.txt'])(
    'keeps %s to itself',
    async (path) => {
      // fetch would resolve the dot segments before sending. The plain request sends the path as
      // written, so the server itself has to deal with it.
      const { port } = server.address() as AddressInfo;
      const status = await new Promise((done) => {
        // resume() discards the body, so that the reply can end without being read.
        request({ host: '127.0.0.1', port, path }, (reply) =>
          done(reply.resume().statusCode),
        ).end();
      });
      expect(status).toBe(404);
    },
  );
});
