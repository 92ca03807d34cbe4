import { inject, Injectable } from '@angular/core';
import { MainServer, mapped, type Call, type Outcome } from '../../providers/main-server';
import { UserData } from '../../providers/user-data';

export interface Choice {
  readonly id: string;
  readonly name: string;
}

/** What goes with a question beside its acts; a field without a value is not sent. */
export interface ClrQuestionDetails {
  /** The code of one court. */
  readonly courts?: string;
  readonly subject?: readonly string[];
  readonly factVos: readonly { readonly facts: string }[];
  readonly issueVos: readonly { readonly issue: string }[];
  readonly pleaVos: readonly { readonly plea: string }[];
}

export interface ClrQuestion extends ClrQuestionDetails {
  readonly actVos: readonly { readonly act: string; readonly section: string }[];
  readonly query: string;
  /** The code of a court, under the name by which the server knows it. */
  readonly juridisction?: string;
}

export interface ClrQuestionRow {
  readonly qid: number | string;
  readonly query: string;
}

/** The publisher's researchers: what a question can rest on, the questions sent, and their answers. */
@Injectable({ providedIn: 'root' })
export class ResearchDesk {
  private readonly server = inject(MainServer);
  private readonly userData = inject(UserData);

  acts(typed: string): Promise<Outcome<readonly Choice[]>> {
    return this.choices('getClrActs', 'Acts', ({ act }) => ({ id: act, name: act }), {
      query: [['actname', typed]],
    });
  }

  courts(call?: Call): Promise<Outcome<readonly Choice[]>> {
    const read = ({ court, courtCode }: Row) => ({ id: courtCode, name: court });
    return this.choices('getClrCourts', 'Courts', read, call);
  }

  subjects(): Promise<Outcome<readonly Choice[]>> {
    const read = ({ subject }: Row) => ({ id: subject, name: subject });
    return this.choices('getClrSubject', 'subjects', read, { query: [['subject', '']] });
  }

  /** The desk has taken the question only if `error` is "SUCCESS". */
  send(question: ClrQuestion): Promise<Outcome<{ readonly error?: string }>> {
    return this.post('getClrQry', question, { endsSession: false });
  }

  async questions(): Promise<Outcome<readonly ClrQuestionRow[]>> {
    const outcome = await this.post<{ userOutBoxVos: readonly ClrQuestionRow[] }>('getAllClrQry');
    return mapped(outcome, ({ userOutBoxVos }) => userOutBoxVos);
  }

  /** The answer to one question; null while there is none yet. */
  answer({ qid }: ClrQuestionRow): Promise<Outcome<{ readonly questionAnswer: string | null }>> {
    const content = 'Please wait fetching your researched response....';
    return this.post('getClrQryAns', { qid }, { wait: { content } });
  }

  private async choices(
    name: string,
    key: string,
    read: (row: Row) => Choice,
    call?: Call,
  ): Promise<Outcome<readonly Choice[]>> {
    const outcome = await this.server.get<Row>(FOLDER + name, { ...COMMON, ...call });
    return mapped(outcome, (reply) => rowsIn(reply[key])?.map(read));
  }

  private async post<T>(name: string, fields?: object, call?: Call): Promise<Outcome<T>> {
    const email = await this.userData.getUsername();
    const json = { ...fields, userType: 'mobile', email };
    return this.server.post<T>(FOLDER + name, { ...COMMON, json, ...call });
  }
}

type Row = Readonly<Record<string, string>>;

const FOLDER = 'opi/clrResource/';
const COMMON: Call = { session: true, success: null };

/** Lists of choices travel as a text inside the reply. */
function rowsIn(text: string): readonly Row[] | undefined {
  try {
    const rows: unknown = JSON.parse(text);
    return Array.isArray(rows) ? rows : undefined;
  } catch {
    return undefined;
  }
}
