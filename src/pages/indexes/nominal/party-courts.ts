/*
 * Looks up courts by party kind and search text. A search stores the text and starts the answer's
 * load, which calls back to build the query and then holds the courts for the page to read.
 */
import { inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Entitlement } from '../../../providers/entitlement';
import { each, MainServer, mapped } from '../../../providers/main-server';
import { asChoices, fieldOf, type Reading } from '../../../providers/reading';
import { SearchScope } from '../../../providers/search-scope';
import { toTitleCase } from '../../../providers/text';

/** Spelled as the server reads it. */
export type PartyKind = 'petitioner' | 'respondant' | 'both';

const courts = fieldOf('courts', asChoices);
export type Court = Reading<typeof courts>[number];

/** The courts that have cases of such parties. */
export class PartyCourts {
  /**
   * The arrow function delays the call, so it may rely on fields that are initialised further
   * down.
   */
  readonly answer = new Answer<readonly Court[]>(() => this.ask());

  /**
   * These injections run while an instance is created, so that must happen in an injection
   * context, such as a component's field initialiser.
   */
  private readonly server = inject(MainServer);
  private readonly entitlement = inject(Entitlement);
  private readonly scope = inject(SearchScope);
  private text = '';

  constructor(private readonly kind: () => PartyKind) {}

  search(text: string): void {
    this.text = text.toLowerCase();
    void this.answer.load();
  }

  private async ask() {
    // Without text the q pair is left out altogether instead of being sent empty.
    const outcome = await this.server.get('api/citation/court', {
      query: [
        ['field', 'courts'],
        ...each('journal', this.entitlement.journals),
        ['limit', 20],
        ['offset', 0],
        ...(this.text ? ([['q', this.text]] as const) : []),
        ['searchIn', this.kind()],
        ['sortby', 'appeal_dod'],
        ['sortorder', 'desc'],
        ...this.scope.packages,
      ],
      read: courts,
    });
    // Only the name is recased; the id stays as read. The recased name is also what the case
    // search sends as its court.
    return mapped(outcome, (found) =>
      found.map(({ id, name }) => ({ id, name: toTitleCase(name) })),
    );
  }
}
