/*
 * Tests bookmarks, law register and search history over HTTP, against a server started once for
 * all tests. The helper call signs in as a named sample account, sends query and form, and returns
 * the parsed JSON. Accounts are reset before each test. Most tests use the trial account, whose
 * desk begins empty, so exact counts and lists can be expected; those on deleting, restoring and
 * samples use the reader, whose desk is furnished.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { accountByEmail, resetAccounts } from '../account-store';
import { refused } from '../http';
import { cases } from '../library/cases';
import { createServer } from '../server';

/**
 * One shape for the rows of all lists; a reply fills only some of it, such as keyword for a search
 * and casestatus for a folder asked about cases.
 */
interface Row {
  readonly id: string;
  readonly title: string;
  readonly citation: string;
  readonly casestatus: boolean;
  readonly keyword: string;
  readonly filters: string;
  readonly SearchType: string;
}
interface Reply {
  readonly err_code: string;
  readonly count: number;
  readonly bookmarks: readonly Row[];
  readonly plrs: readonly Row[];
  readonly cases: readonly Row[];
  readonly history: readonly Row[];
}
/**
 * The list of pairs is for keys that occur more than once, which a record can't hold.
 */
type Fields = string | Record<string, string> | readonly (readonly [string, string])[];

let server: Server;
/**
 * By account name, so the calls of one test share a session.
 */
const tokens = new Map<string, string>();

beforeAll(async () => {
  server = createServer();
  // Port 0 lets the system choose a free port, which call reads back from the server's address.
  await new Promise<void>((started) => server.listen(0, '127.0.0.1', started));
});
afterAll(() => server.close());
beforeEach(() => {
  resetAccounts();
  // Forgotten together with the accounts, so that no session opened before the reset is used after
  // it.
  tokens.clear();
});

async function call(
  method: string,
  path: string,
  { query = {}, form, who = 'trial' }: { query?: Fields; form?: Fields; who?: string } = {},
): Promise<Reply> {
  // The first call for a name opens a session and later ones reuse it; a name without an account
  // sends an empty token.
  const token = tokens.get(who) ?? accountByEmail(`${who}@example.com`)?.openSession() ?? '';
  tokens.set(who, token);
  // The cast only satisfies the type checker: URLSearchParams takes a string, a record or a list
  // of pairs alike.
  const text = (fields: Fields) => new URLSearchParams(fields as Record<string, string>);
  const { port } = server.address() as AddressInfo;
  const reply = await fetch(`http://127.0.0.1:${port}/${path}?${text(query)}`, {
    method,
    headers: { authorization: `Bearer "${token}"` },
    body: form && text(form),
  });
  return (await reply.json()) as Reply;
}

/** Makes a folder or a register entry and answers its id. */
async function create(path: string, title: string): Promise<string> {
  expect(await call('POST', path, { form: { title } })).toEqual({ err_code: 'SUCCESS' });
  const { bookmarks, plrs } = await call('GET', path);
  // The newest folder stands first, so the first row is the one just made. Only one of the two
  // lists is in the reply, depending on the path.
  return (bookmarks ?? plrs)[0].id;
}

const [one, two] = cases;

describe('bookmarks', () => {
  const folders = 'api/bookmark/category';
  const filed = 'api/bookmark/cases';

  it('files hundreds of cases at once and finds them in their order', async () => {
    const id = await create(folders, 'A & B');
    const many = cases.slice(0, 1500);
    // All case ids come first and all citations last, with the folder's id between them: the
    // server pairs the two lists by position, not by nearness in the query.
    const query = [
      ...many.map((found) => ['caseid', found.id] as const),
      ['id', id] as const,
      ...many.map(({ citation }) => ['citation', citation] as const),
    ];
    expect(await call('POST', filed, { query })).toEqual({ err_code: 'SUCCESS' });
    // Offset 1 and limit 2 give the second and third case, while count still tells of all 1500.
    expect(await call('GET', filed, { query: { id, limit: '2', offset: '1' } })).toEqual({
      err_code: 'success',
      count: 1500,
      cases: many.slice(1, 3).map(({ id, citation }) => ({ id, citation })),
    });
  });

  it('tells which folders hold all the cases asked about', async () => {
    const both = await create(folders, 'Both');
    const first = await create(folders, 'First');
    const file = (id: string, { id: caseid, citation }: typeof one) =>
      call('POST', filed, { query: { caseid, id, citation } });
    await file(both, one);
    await file(both, two);
    await file(first, one);
    // Filing the same case twice must neither fail nor add a second row.
    await file(first, one);

    const asked = `caseid=${one.id}&caseid=${two.id}&limit=10&offset=0`;
    const status = async () =>
      (await call('GET', folders, { query: asked })).bookmarks.map((row) => row.casestatus);
    // The folder made last stands first, so false belongs to "First", which lacks the second case,
    // and true to "Both".
    expect(await status()).toEqual([false, true]);
    // Three filings remain in two folders, but the first case lies in both and counts once.
    expect((await call('GET', `${filed}/category`)).count).toBe(2);

    await call('DELETE', filed, { query: { caseid: two.id, id: both } });
    // With the second case gone from "Both", neither folder holds the two.
    expect(await status()).toEqual([false, false]);
    expect(await call('DELETE', folders, { query: { id: both } })).toEqual({ err_code: 'SUCCESS' });
    expect((await call('GET', `${filed}/category`)).cases).toEqual([
      { id: one.id, citation: one.citation },
    ]);
  });

  it('refuses a title that exists or is blank, unknown cases and the folders of others', async () => {
    const id = await create(folders, 'Mine');
    expect(await call('POST', folders, { form: { title: 'Mine' } })).toEqual({
      err_code: 'ERR_PLR_001',
    });
    expect((await call('POST', folders, { form: { title: ' ' } })).err_code).toBe(refused);
    const file = (caseid: string, who: string) =>
      call('POST', filed, { query: { caseid, id, citation: one.citation }, who });
    // The ampersand is encoded on the way, so the server gets one id that no case has, not two
    // ids.
    expect((await file(`${one.id}&caseid=${two.id}`, 'trial')).err_code).toBe(refused);
    // Folder ids come from one counter for all cabinets, so the id of the trial account's folder
    // can't also be one of the reader's.
    expect((await file(one.id, 'reader')).err_code).toBe(refused);
    expect((await call('GET', filed, { query: { id } })).count).toBe(0);
  });
});

describe('the law register', () => {
  it('keeps an entry, its cases and every sign of the notes on them', async () => {
    const id = await create('api/plr', 'Waiver');
    expect(await call('GET', 'api/plr/cases', { query: { id } })).toEqual({
      err_code: 'success',
      id,
      title: 'Waiver',
      count: 0,
      cases: [],
    });
    // Spaces at both ends, a line break, markup and the signs that divide form fields must all
    // come back unchanged.
    const notes = ' if x < 5 & y > 3,\n<b>50% + costs</b> ';
    const about = { id, caseid: one.id };
    const note = () => call('POST', 'api/plr/cases/notes', { form: { ...about, notes } });
    // A note can't be kept before its case is filed in the entry.
    expect((await note()).err_code).toBe(refused);
    const file = () =>
      call('POST', 'api/plr/cases', { form: { ...about, citation: one.citation } });
    expect(await file()).toEqual({ err_code: 'SUCCESS' });
    expect(await note()).toEqual({ err_code: 'SUCCESS' });
    // Filing the case again must not wipe the note written just before.
    await file();
    const edited = { title: 'Waiver of notice', description: 'When rent is taken' };
    await call('PUT', 'api/plr', { form: { id, ...edited } });

    expect(await call('GET', 'api/plr/cases', { query: { id } })).toMatchObject({
      ...edited,
      cases: [{ id: one.id, citation: one.citation, notes }],
    });
    // The new title has replaced the topic too, as the entry had no topic of its own.
    expect((await call('GET', 'api/plr', { query: { caseid: one.id } })).plrs).toEqual([
      { id, title: edited.title, topic1: edited.title, dataType: 'online', casestatus: true },
    ]);
    await call('DELETE', 'api/plr/cases', { query: { caseid: one.id, id } });
    expect((await call('GET', 'api/plr/cases', { query: { id } })).count).toBe(0);
  });
});

describe('the search history', () => {
  const search = (query: string, who?: string) => call('GET', 'api/search', { query, who });
  const keywords = async (who?: string) =>
    (await call('GET', 'api/user/history', { who })).history.map(({ keyword }) => keyword);

  it('keeps each search once, not its pages, orders, filters and counts', async () => {
    // Ends with the token, a key that may end a search worth keeping; the additions below put
    // another key last.
    const rent = 'feature=fts&limit=10&offset=0&q=rent&searchtype=all&token=t';
    await search(rent);
    await search('feature=default&offset=0&q=bail, notice&token=t');
    for (const more of ['sortby=score&sortorder=ASC', 'courts=X', 'endyear=2000&startyear=1990'])
      await search(`${rent}&${more}`);
    // The token is last here, so it is the offset of 10 alone that marks this as a later page.
    await search(rent.replace('offset=0', 'offset=10'));
    expect(await keywords()).toEqual(['bail, notice', 'rent']);
    // The same search again moves to the front instead of adding a third row.
    await search(rent);
    expect(await keywords()).toEqual(['rent', 'bail, notice']);
  });

  it('forgets searches and brings back those of a period', async () => {
    const before = await keywords('reader');
    await call('GET', 'api/user/deleteSearchHistory', {
      query: before.map((keyword) => ['keyword', keyword] as const),
      who: 'reader',
    });
    expect(await call('GET', 'api/user/history', { who: 'reader' })).toEqual({
      err_code: 'success',
      count: 0,
      history: [],
    });
    const restore = (days: string) =>
      call('GET', 'api/user/restoreSearchHistory', { query: { days }, who: 'reader' });
    expect(await restore('7')).toEqual({ err_code: 'SUCCESS' });
    // The five searches shown at first are 1, 2, 4, 6 and 12 days old, so seven days bring back
    // the first four.
    expect(await keywords('reader')).toEqual(before.slice(0, 4));
    await restore('185');
    // 185 days reach past the oldest sample, 160 days old, and also bring back the two that the
    // samples had deleted.
    expect(await keywords('reader')).toHaveLength(7);
  });

  it('finds the same cases when a search is run again', async () => {
    const first = await search('feature=fts&journals=dorw&q=tenant&searchfield=headnote&token=t');
    const [{ filters }] = (await call('GET', 'api/user/history')).history;
    const { journal } = JSON.parse(filters) as { journal: string[] };
    // Repeats the search as a client does from the history: its own journals under "journal", all
    // those of the account under "journals".
    const again = await search(
      `feature=fts&journal=${journal.join('&journal=')}&searchfield=headnote&journals=sc&journals=dorw&q=tenant&token=t`,
    );
    expect(first.count).toBeGreaterThan(0);
    expect(again.count).toBe(first.count);
    // The stored form prefers "journal" to "journals", so both searches are stored alike and leave
    // one row.
    expect(await keywords()).toEqual(['tenant']);
  });

  it('begins with samples that find something', async () => {
    // Brings back the deleted samples as well, so that all seven are tried.
    await call('GET', 'api/user/restoreSearchHistory', { query: { days: '185' }, who: 'reader' });
    const { history } = await call('GET', 'api/user/history', { who: 'reader' });
    for (const { keyword, filters, SearchType } of history) {
      const { filterText } = JSON.parse(filters) as { filterText: string[] };
      const query = [
        ['searchfield', 'headnote'],
        ['searchtype', SearchType],
        ...filterText.map((text) => ['filterstring', text] as const),
        ['q', keyword.trim()],
      ] as const;
      // These searches enter the history too, but the loop runs over the list fetched before them.
      const { count } = await call('GET', 'api/search', { query, who: 'reader' });
      expect(count, keyword).toBeGreaterThan(0);
    }
  });
});
