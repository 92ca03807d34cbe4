/*
 * Joins the route lists of the separate areas into one lookup table and finds the route for a
 * request in it. resetAll calls the reset of each module here that exports one.
 */
import { resetAccounts } from './account-store';
import { accountRoutes } from './account/routes';
import { deskRoutes } from './desk/routes';
import { entryRoutes } from './entry/routes';
import type { Route } from './http';
import { libraryRoutes, resetLibrary } from './library/routes';
import { resetPayments } from './purchase/payments';
import { purchaseRoutes } from './purchase/routes';
import { resetReferrals } from './referral/referrals';
import { referralRoutes } from './referral/routes';
import { researchRoutes } from './research/routes';
import { resetShop, shopRoutes } from './shop/routes';

const routes: readonly Route[] = [
  ...entryRoutes,
  ...libraryRoutes,
  ...deskRoutes,
  ...accountRoutes,
  ...purchaseRoutes,
  ...referralRoutes,
  ...researchRoutes,
  ...shopRoutes,
];

/**
 * Later routes replace earlier ones with the same method and path.
 */
const table = new Map(routes.map((route) => [`${route.method} ${route.path}`, route]));

/** The route of that path, or one that takes the last part of the address, as sent, for a parameter. */
export function findRoute(method: string, path: string, address = path): Route | undefined {
  // The closing slash stays, so a route with a parameter is listed as 'a/b/' and answers 'a/b/7'.
  // Cutting the encoded address keeps a %2F inside the parameter from splitting it.
  const folder = address.slice(0, address.lastIndexOf('/') + 1);
  return table.get(`${method} ${path}`) ?? table.get(`${method} ${folder}`);
}

export function resetAll(): void {
  resetAccounts();
  resetLibrary();
  resetPayments();
  resetReferrals();
  resetShop();
}
