import { inject, Injectable } from '@angular/core';
import { MainServer, type Call, type Outcome } from '../../providers/main-server';
import {
  asJson,
  asSent,
  asText,
  fieldOf,
  Lacking,
  listOf,
  needed,
  recordOf,
  type Read,
  type Reading,
} from '../../providers/reading';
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

const questionRow = recordOf({ qid: asSent, query: asText });
export type ClrQuestionRow = Reading<typeof questionRow>;

/** The publisher's researchers: what a question can rest on, the questions sent, and their answers. */
@Injectable({ providedIn: 'root' })
export class ResearchDesk {
  private readonly server = inject(MainServer);
  private readonly userData = inject(UserData);

  acts(typed: string): Promise<Outcome<readonly Choice[]>> {
    return this.ask('getClrActs', choicesIn('Acts', 'act'), { query: [['actname', typed]] });
  }

  courts(call?: Call): Promise<Outcome<readonly Choice[]>> {
    return this.ask('getClrCourts', choicesIn('Courts', 'court', 'courtCode'), call);
  }

  subjects(): Promise<Outcome<readonly Choice[]>> {
    const read = choicesIn('subjects', 'subject');
    return this.ask('getClrSubject', read, { query: [['subject', '']] });
  }

  /** What the desk says of the question; it has taken it only if that is "SUCCESS". */
  send(question: ClrQuestion): Promise<Outcome<string>> {
    return this.post('getClrQry', fieldOf('error', asText), question);
  }

  questions(): Promise<Outcome<readonly ClrQuestionRow[]>> {
    return this.post('getAllClrQry', fieldOf('userOutBoxVos', needed(listOf(questionRow))));
  }

  /** The answer to one question; empty while there is none yet. */
  answer({ qid }: ClrQuestionRow): Promise<Outcome<string>> {
    const content = 'Please wait fetching your researched response....';
    return this.post('getClrQryAns', answerIn, { qid }, { wait: { content } });
  }

  private ask<T>(name: string, read: Read<T>, call?: Call): Promise<Outcome<T>> {
    return this.server.get(FOLDER + name, { ...COMMON, ...call, read });
  }

  private async post<T>(
    name: string,
    read: Read<T>,
    fields?: object,
    call?: Call,
  ): Promise<Outcome<T>> {
    const email = await this.userData.getUsername();
    const json = { ...fields, userType: 'mobile', email };
    return this.server.post(FOLDER + name, { ...COMMON, json, ...call, read });
  }
}

const FOLDER = 'opi/clrResource/';
const COMMON: Call = { session: true, success: null };

/** Lists of choices travel as a text inside the reply. */
function choicesIn(list: string, name: string, id = name): Read<readonly Choice[]> {
  const choice = (row: unknown) => ({
    id: fieldOf(id, asText)(row),
    name: fieldOf(name, asText)(row),
  });
  return fieldOf(list, (text) => needed(listOf(choice))(asJson(text)));
}

/** Null stands for an answer still to come; a reply without the field is a refusal. */
const answerIn = fieldOf('questionAnswer', (sent) => {
  if (sent === undefined) throw new Lacking();
  return asText(sent);
});
