import type { Account } from '../accounts';
import { get, signedIn, type Answer, type Route } from '../http';
import { allStatutes } from '../library/statutes';
import { courts } from '../library/stock/courts';
import { matters } from '../library/stock/matters';
import { answerFor, listQuestions, takeQuestion, type Inquiry } from './questions';

export const researchRoutes: readonly Route[] = [
  get('opi/clrResource/getClrActs', ({ query }) => {
    const typed = (query.get('actname') ?? '').trim().toLowerCase();
    const names = allStatutes.map(({ act }) => act.name);
    return textList(
      'Acts',
      names.filter((name) => name.toLowerCase().includes(typed)).map((act) => ({ act })),
    );
  }),
  get('opi/clrResource/getClrCourts', () =>
    textList(
      'Courts',
      courts.map(({ id, name }) => ({ court: name, courtCode: id })),
    ),
  ),
  get('opi/clrResource/getClrSubject', () =>
    textList(
      'subjects',
      matters.map(({ name }) => ({ subject: name })),
    ),
  ),
  asked('opi/clrResource/getClrQry', takeQuestion),
  asked('opi/clrResource/getAllClrQry', listQuestions),
  asked('opi/clrResource/getClrQryAns', (account, { qid }) => answerFor(account, qid)),
];

/** Lists of choices travel as a text inside the reply. */
function textList(name: string, rows: readonly object[]): Answer {
  return { json: { [name]: JSON.stringify(rows) } };
}

type Body = Inquiry & { readonly email?: string | null; readonly qid?: unknown };

/** A request with a JSON body. The address in it may be missing, but not be another reader's. */
function asked(path: string, reply: (account: Account, body: Body) => object): Route {
  return signedIn('POST', path, ({ account, body }) => {
    const fields = readBody(body);
    if (!fields) return { status: 400, json: { error: 'The request is not a JSON object.' } };
    const { email } = fields;
    if (email && email.toLowerCase() !== account.email.toLowerCase())
      return { status: 403, json: { error: 'These are the questions of another reader.' } };
    return { json: reply(account, fields) };
  });
}

function readBody(body: string): Body | undefined {
  try {
    const fields: unknown = JSON.parse(body);
    return fields && typeof fields === 'object' ? fields : undefined;
  } catch {
    return undefined;
  }
}
