import { inject, Injectable } from '@angular/core';
import { Entitlement } from './entitlement';
import { each, type Pair } from './main-server';
import { Session } from './session';

/** The pairs by which a request says what the user may search. */
@Injectable({ providedIn: 'root' })
export class SearchScope {
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  get journals(): readonly Pair[] {
    return each('journals', this.entitlement.journals);
  }

  get packages(): readonly Pair[] {
    return each('subscription', this.entitlement.packages);
  }

  get civil(): readonly Pair[] {
    return this.entitlement.isCivil ? [['packageName', 'CIVIL']] : [];
  }

  get courtIds(): readonly Pair[] {
    return each('courtIdList', this.entitlement.courtIds);
  }

  get token(): readonly Pair[] {
    return [['token', this.session.token ?? '']];
  }
}
