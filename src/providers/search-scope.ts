import { inject, Injectable } from '@angular/core';
import { Entitlement } from './entitlement';
import { each, eachOrNone, type Pair } from './main-server';
import { Session } from './session';

/** What a search says also when it is empty. */
const ALWAYS_SAID = ['journals', 'subscription'];

/** Whether a pair asks for anything. */
export const isSaid = ([key, value]: Pair): boolean =>
  key !== '' && (value !== '' || ALWAYS_SAID.includes(key));

/** The pairs by which a request says what the user may search. */
@Injectable({ providedIn: 'root' })
export class SearchScope {
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  get journals(): readonly Pair[] {
    return eachOrNone('journals', this.entitlement.journals);
  }

  /** Who has subscribed to single courts only has no package, and says so. */
  get packages(): readonly Pair[] {
    return eachOrNone('subscription', this.entitlement.packages);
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
