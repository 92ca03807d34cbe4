import { inject, signal } from '@angular/core';
import { MainServer, type Failure } from '../../../providers/main-server';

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

export type CaseKey = 'id' | 'citation';

const PATHS: Readonly<Record<CaseKey, string>> = {
  id: 'api/case',
  citation: 'api/case/citation',
};
const NOTHING_FOUND: Failure = { kind: 'code' };

/** The case that a page shows, and how far its loading has come. */
export class OpenCase {
  readonly citation = signal('');
  readonly reply = signal<CaseReply | undefined>(undefined);
  readonly loading = signal(false);
  readonly failure = signal<Failure | undefined>(undefined);

  private readonly server = inject(MainServer);
  private latest = 0;
  private key: CaseKey = 'id';
  private value = '';

  /** Asking for the case on screen once more leaves its text there until the answer comes. */
  async open(key: CaseKey, value: string, citation: string): Promise<void> {
    if (key !== this.key || value !== this.value) this.reply.set(undefined);
    [this.key, this.value] = [key, value];
    this.citation.set(citation);
    await this.load();
  }

  async load(): Promise<void> {
    this.failure.set(undefined);
    if (!this.value) return this.failure.set(NOTHING_FOUND);
    const turn = ++this.latest;
    this.loading.set(true);
    const outcome = await this.server.get<CaseReply>(PATHS[this.key], {
      query: [[this.key, this.value]],
      notices: this.reply() && { err_not_subscribed: null },
    });
    if (turn !== this.latest) return;
    this.loading.set(false);
    if (outcome.ok) this.show(outcome.reply);
    else this.fail(outcome.failure);
  }

  private show(reply: CaseReply): void {
    if (!reply.headnote && !reply.judgement) return this.fail(NOTHING_FOUND);
    this.reply.set(reply);
    if (!this.citation()) this.citation.set(reply.citation_orig ?? '');
  }

  /** A text being read is not taken away because the network has gone. */
  private fail(failure: Failure): void {
    if (failure.code === 'err_not_subscribed') this.reply.set(undefined);
    if (!this.reply()) this.failure.set(failure);
  }
}
