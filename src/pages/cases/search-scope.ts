/*
 * Turns what the entitlement and the session hold into request pairs, ready to be spread into a
 * query. Every getter reads its source on access, so pairs that are built anew reflect the present
 * user.
 */
import { inject, Injectable } from '@angular/core';
import { Entitlement } from '../../providers/entitlement';
import { each } from '../../providers/main-server';
import { Session } from '../../providers/session';
import type { SearchQuery } from './search-types';

/** The pairs by which a request says what the user may search. */
@Injectable({ providedIn: 'root' })
export class SearchScope {
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  get journals(): SearchQuery {
    return each('journals', this.entitlement.journals);
  }

  get packages(): SearchQuery {
    return each('subscription', this.entitlement.packages);
  }

  get civil(): SearchQuery {
    return this.entitlement.isCivil ? [['packageName', 'CIVIL']] : [];
  }

  get courtIds(): SearchQuery {
    return each('courtIdList', this.entitlement.courtIds);
  }

  get token(): SearchQuery {
    // The pair is there even without a session token, unlike civil, which then yields no pair.
    return [['token', this.session.token ?? '']];
  }
}
