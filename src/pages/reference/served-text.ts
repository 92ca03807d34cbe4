import { inject } from '@angular/core';
import { Answer } from '../../providers/answer';
import { MainServer, type Outcome, type Pair } from '../../providers/main-server';

interface TextRequest {
  readonly path: string;
  readonly query: readonly Pair[];
  /** Where the reply holds the text. */
  readonly field: string;
}

const NO_TEXT: Outcome<string> = { ok: false, failure: { kind: 'code' } };

/** The answer that brings a text. A page opened without saying which one has nothing to ask for. */
export function servedText(request: () => TextRequest | undefined): Answer<string> {
  const server = inject(MainServer);
  return new Answer(async () => {
    const asked = request();
    if (!asked) return NO_TEXT;
    const { path, query, field } = asked;
    const outcome = await server.get<Readonly<Record<string, unknown>>>(path, { query });
    if (!outcome.ok) return { ok: false, failure: outcome.failure };
    const text = outcome.reply[field];
    return text && typeof text === 'string' ? { ok: true, reply: text } : NO_TEXT;
  });
}
