import { inject, Injectable } from '@angular/core';
import { Entitlement } from './entitlement';
import { each, type Pair } from './main-server';
import { Session } from './session';

/** Whether a pair asks for anything; that of the packages goes along also when it is empty. */
export const isSaid = ([key, value]: Pair): boolean =>
  key !== '' && (value !== '' || key === 'subscription');

/** The pairs by which a request says what the user may search. */
@Injectable({ providedIn: 'root' })
export class SearchScope {
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  get journals(): readonly Pair[] {
    return each('journals', this.entitlement.journals);
  }

  /** Who has subscribed to single courts only has no package, and says so. */
  get packages(): readonly Pair[] {
    const { packages } = this.entitlement;
    return each('subscription', packages.length ? packages : ['']);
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
