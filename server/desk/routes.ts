/*
 * Answers the requests for a reader's bookmark folders, law register and search history. Each
 * request goes through at, which finds the desk of the signed-in account, to a handler that works
 * on one of the two cabinets or on the history. Both cabinets share the helpers for adding,
 * removing and filing, which take their fields from the query or the form alike. A folder that
 * isn't found gives the same refusal as a bad field.
 */
import { minuteText } from '../calendar';
import { refused, signedIn, type Route, type SignedInRequest } from '../http';
import { caseById } from '../library/case-view';
import { block, wholeNumber } from '../listing';
import { file, unfile, type Cabinet, type Folder } from './cabinet';
import type { Desk } from './desk';
import { deskOf } from './desks';

type Reply = { readonly err_code: string } & Readonly<Record<string, unknown>>;

const done = { err_code: 'SUCCESS' };
const failed = { err_code: refused };
const titleTaken = { err_code: 'ERR_PLR_001' };

export const deskRoutes: readonly Route[] = [
  at('GET', 'api/bookmark/category', ({ bookmarks }, { query }) => ({
    ...done,
    bookmarks: part(bookmarks.folders, query).map((folder) => folderRow(folder, query)),
    count: bookmarks.folders.length,
  })),
  at('POST', 'api/bookmark/category', ({ bookmarks }, { form }) => add(bookmarks, form)),
  at('DELETE', 'api/bookmark/category', ({ bookmarks }, { query }) => remove(bookmarks, query)),
  at('GET', 'api/bookmark/cases', ({ bookmarks }, { query }) =>
    inFolder(bookmarks, query, ({ cases }) => caseList([...cases.values()], query)),
  ),
  at('GET', 'api/bookmark/cases/category', ({ bookmarks }, { query }) => {
    // Keyed by case id, so a case filed in several folders is listed and counted once, at the
    // place it has in the newest of them.
    const filed = new Map(bookmarks.folders.flatMap(({ cases }) => [...cases]));
    return caseList([...filed.values()], query);
  }),
  at('POST', 'api/bookmark/cases', ({ bookmarks }, { query }) => fileCases(bookmarks, query)),
  at('DELETE', 'api/bookmark/cases', ({ bookmarks }, { query }) => unfileCases(bookmarks, query)),

  at('GET', 'api/plr', ({ register }, { query }) => ({
    ...done,
    plrs: part(register.folders, query).map((entry) => ({
      ...folderRow(entry, query),
      topic1: entry.topic,
    })),
    count: register.folders.length,
  })),
  at('POST', 'api/plr', ({ register }, { form }) => add(register, form)),
  at('PUT', 'api/plr', ({ register }, { form }) => inFolder(register, form, (e) => edit(e, form))),
  at('DELETE', 'api/plr', ({ register }, { query }) => remove(register, query)),
  at('GET', 'api/plr/cases', ({ register }, { query }) =>
    inFolder(register, query, ({ id, title, description, cases }) => ({
      err_code: 'success',
      id,
      title,
      description,
      count: cases.size,
      cases: [...cases.values()].map(({ updated, ...filed }) => ({
        ...filed,
        updatedate: minuteText(updated),
      })),
    })),
  ),
  at('POST', 'api/plr/cases', ({ register }, { form }) => fileCases(register, form)),
  at('DELETE', 'api/plr/cases', ({ register }, { query }) => unfileCases(register, query)),
  at('POST', 'api/plr/cases/notes', ({ register }, { form }) =>
    inFolder(register, form, ({ cases }) => {
      const filed = cases.get(form.get('caseid') ?? '');
      // A note hangs on the filed record, which is changed in place, so the case keeps its
      // position in the entry.
      if (!filed) return failed;
      filed.notes = form.get('notes') ?? '';
      filed.updated = new Date();
      return done;
    }),
  ),

  at('GET', 'api/user/history', ({ history: { searches } }) => ({
    err_code: 'success',
    count: searches.length,
    history: searches,
  })),
  at('GET', 'api/user/deleteSearchHistory', ({ history }, { query }) => {
    history.delete(query.getAll('keyword'));
    return done;
  }),
  at('GET', 'api/user/restoreSearchHistory', ({ history }, { query }) => {
    history.restore(wholeNumber(query.get('days'), 0));
    return done;
  }),
];

function at(
  method: Route['method'],
  path: string,
  reply: (desk: Desk, request: SignedInRequest) => Reply,
): Route {
  // The desk is looked up when a request comes in, not when the route is made, since it depends on
  // the account.
  return signedIn(method, path, (request) => ({ json: reply(deskOf(request.account), request) }));
}

/**
 * Cuts the rows to the page asked for: offset 1 and limit 2 give the second and third. Callers
 * take the count from the full list.
 */
function part<T>(rows: readonly T[], query: URLSearchParams): readonly T[] {
  return block(rows, query, rows.length);
}

/** Asked about cases, a folder also tells whether it holds them all. */
function folderRow({ id, title, dataType, cases }: Folder, query: URLSearchParams) {
  const asked = query.getAll('caseid');
  const row = { id, title, dataType };
  // Without the test for length, every would be true for an empty list and all folders would claim
  // to hold the cases.
  return asked.length ? { ...row, casestatus: asked.every((one) => cases.has(one)) } : row;
}

function caseList(
  filed: readonly { readonly id: string; readonly citation: string }[],
  query: URLSearchParams,
): Reply {
  const cases = part(filed, query).map(({ id, citation }) => ({ id, citation }));
  return { err_code: 'success', cases, count: filed.length };
}

/**
 * Looks only in the cabinet it is given, so the id of another account's folder fails like an
 * unknown or absent one.
 */
function inFolder(
  cabinet: Cabinet,
  fields: URLSearchParams,
  answer: (folder: Folder) => Reply,
): Reply {
  const folder = cabinet.find(fields.get('id'));
  return folder ? answer(folder) : failed;
}

function add(cabinet: Cabinet, form: URLSearchParams): Reply {
  const title = form.get('title') ?? '';
  // An absent description stays undefined and so drops out of the JSON, unlike an empty one.
  const description = form.get('description') ?? undefined;
  if (!title.trim()) return failed;
  // Titles must match exactly to count as taken, so "Mine" and "mine" can stand side by side.
  return cabinet.add(title, { description }) ? done : titleTaken;
}

/**
 * An unchanged title leaves the topic alone: with a new description only, "Compensation for land"
 * keeps the topic "Land acquisition: market value".
 */
function edit(entry: Folder, form: URLSearchParams): Reply {
  const title = form.get('title') ?? '';
  // An entry shown by its topic would else keep its old name in the list.
  if (title !== entry.title) entry.title = entry.topic = title;
  entry.description = form.get('description') ?? '';
  return done;
}

function remove(cabinet: Cabinet, query: URLSearchParams): Reply {
  return inFolder(cabinet, query, (folder) => {
    cabinet.remove(folder);
    return done;
  });
}

/**
 * Files all the cases or none. A case filed again moves to the front but keeps its old record,
 * with notes and time.
 */
function fileCases(cabinet: Cabinet, fields: URLSearchParams): Reply {
  const ids = fields.getAll('caseid');
  const citations = fields.getAll('citation');
  // Ids and citations are paired by position, so two ids with one citation are refused, as is a
  // list with one unknown id.
  if (!ids.length || ids.length !== citations.length || !ids.every(caseById)) return failed;
  return inFolder(cabinet, fields, (folder) => {
    file(
      folder,
      ids.map((id, index) => ({ id, citation: citations[index] })),
    );
    return done;
  });
}

/**
 * Ids that aren't in the folder are passed over, and the answer is still a success.
 */
function unfileCases(cabinet: Cabinet, query: URLSearchParams): Reply {
  return inFolder(cabinet, query, (folder) => {
    unfile(folder, query.getAll('caseid'));
    return done;
  });
}
