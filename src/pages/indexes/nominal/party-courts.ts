import { inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Entitlement } from '../../../providers/entitlement';
import { each, MainServer, mapped } from '../../../providers/main-server';
import { SearchScope } from '../../../providers/search-scope';
import { toTitleCase } from '../../../providers/text';

/** Spelled as the server reads it. */
export type PartyKind = 'petitioner' | 'respondant' | 'both';

export interface Court {
  readonly id: string;
  readonly name: string;
}

interface CourtReply {
  readonly courts: Readonly<Record<string, string>>;
}

/** The courts that have cases of such parties. */
export class PartyCourts {
  readonly answer = new Answer<readonly Court[]>(() => this.ask());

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
    const outcome = await this.server.get<CourtReply>('api/citation/court', {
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
      needs: ['courts'],
    });
    return mapped(outcome, ({ courts }) =>
      Object.entries(courts).map(([id, name]) => ({ id, name: toTitleCase(name) })),
    );
  }
}
