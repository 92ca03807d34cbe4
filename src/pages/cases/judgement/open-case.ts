import { computed, inject, signal } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { Answer } from '../../../providers/answer';
import { MainServer, type Outcome } from '../../../providers/main-server';
import { asText, asTexts, recordOf, type Read, type Reading } from '../../../providers/reading';
import { named } from './named';

/** Some write a text as a list of its paragraphs. */
const asHtml: Read<string> = (sent) => asTexts(sent).join('');

const caseReply = named(
  assumed.caseFields,
  recordOf({
    id: asText,
    citation: asText,
    court: asText,
    date: asText,
    appellants: asTexts,
    respondents: asTexts,
    judges: asTexts,
    headnote: asHtml,
    judgement: asHtml,
  }),
);
export type CaseReply = Reading<typeof caseReply>;

type CaseKey = 'id' | 'citation';

const PATHS: Readonly<Record<CaseKey, string>> = {
  id: 'api/case',
  citation: 'api/case/citation',
};
const NOTHING_FOUND: Outcome<CaseReply> = { ok: false, failure: { kind: 'code' } };

/** The case that a page shows, and how far its loading has come. */
export class OpenCase {
  readonly citation = signal('');

  private readonly server = inject(MainServer);
  private readonly answer = new Answer(() => this.ask());
  private key: CaseKey = 'id';
  private value = '';

  readonly reply = this.answer.reply.asReadonly();
  readonly loading = this.answer.loading.asReadonly();
  /** A text being read is not taken away because the network has gone. */
  readonly failure = computed(() => (this.reply() ? undefined : this.answer.failure()));

  /** Asking for the case on screen once more leaves its text there until the answer comes. */
  async open(key: CaseKey, value: string, citation: string): Promise<void> {
    if (key !== this.key || value !== this.value) this.answer.clear();
    [this.key, this.value] = [key, value];
    this.citation.set(citation);
    await this.load();
  }

  async load(): Promise<void> {
    const outcome = await this.answer.load();
    if (outcome?.ok && !this.citation()) this.citation.set(outcome.reply.citation);
    if (outcome?.ok === false && outcome.failure.code === 'err_not_subscribed')
      this.answer.reply.set(undefined);
  }

  private async ask(): Promise<Outcome<CaseReply>> {
    if (!this.value) return NOTHING_FOUND;
    const outcome = await this.server.get(PATHS[this.key], {
      read: caseReply,
      query: [[this.key, this.value]],
      notices: this.reply() && { err_not_subscribed: null },
    });
    const isEmpty = outcome.ok && !outcome.reply.headnote && !outcome.reply.judgement;
    return isEmpty ? NOTHING_FOUND : outcome;
  }
}
