import { computed, inject, signal } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer, type Outcome } from '../../../providers/main-server';

/** A case as the server hands it over; what it does not know is missing. */
export interface CaseReply {
  readonly id: string;
  readonly citation_orig?: string;
  readonly court?: string;
  readonly dod?: string;
  readonly appnominals?: readonly string[];
  readonly resnominals?: readonly string[];
  readonly judges?: readonly string[];
  readonly headnote?: string;
  readonly judgement?: string;
}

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
    if (outcome?.ok && !this.citation()) this.citation.set(outcome.reply.citation_orig ?? '');
    if (outcome?.ok === false && outcome.failure.code === 'err_not_subscribed')
      this.answer.reply.set(undefined);
  }

  private async ask(): Promise<Outcome<CaseReply>> {
    if (!this.value) return NOTHING_FOUND;
    const outcome = await this.server.get<CaseReply>(PATHS[this.key], {
      query: [[this.key, this.value]],
      notices: this.reply() && { err_not_subscribed: null },
    });
    const isEmpty = outcome.ok && !outcome.reply.headnote && !outcome.reply.judgement;
    return isEmpty ? NOTHING_FOUND : outcome;
  }
}
