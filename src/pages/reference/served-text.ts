import { inject } from '@angular/core';
import { Answer } from '../../providers/answer';
import { MainServer, type Outcome, type Pair } from '../../providers/main-server';
import { asText, fieldOf } from '../../providers/reading';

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
    const outcome = await server.get(path, { query, read: fieldOf(field, asText) });
    return outcome.ok && !outcome.reply ? NO_TEXT : outcome;
  });
}
