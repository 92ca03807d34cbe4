import { resetAccounts } from './account-store';
import { accountRoutes } from './account/routes';
import { deskRoutes } from './desk/routes';
import type { Route } from './http';
import { libraryRoutes, resetLibrary } from './library/routes';
import { passwordResetRoutes } from './password-reset';
import { resetPayments } from './purchase/payments';
import { purchaseRoutes } from './purchase/routes';
import { resetReferrals } from './referral/referrals';
import { referralRoutes } from './referral/routes';
import { registrationRoutes } from './registration';
import { researchRoutes } from './research/routes';
import { signInRoutes } from './sign-in';
import { welcomeRoutes } from './welcome';

const routes: readonly Route[] = [
  ...signInRoutes,
  ...registrationRoutes,
  ...passwordResetRoutes,
  ...welcomeRoutes,
  ...libraryRoutes,
  ...deskRoutes,
  ...accountRoutes,
  ...purchaseRoutes,
  ...referralRoutes,
  ...researchRoutes,
];

const table = new Map(routes.map((route) => [`${route.method} ${route.path}`, route]));

export function findRoute(method: string, path: string): Route | undefined {
  return table.get(`${method} ${path}`);
}

export function resetAll(): void {
  resetAccounts();
  resetLibrary();
  resetPayments();
  resetReferrals();
}
