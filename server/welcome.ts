/*
 * Answers three GET requests that need no sign-in: two send fixed content, and the citations route
 * also looks at the account and the query.
 */
import type { Route } from './http';
import { latestCitations } from './library/latest';

/**
 * The prices are text with grouping commas, so Number('11,800') would give NaN.
 */
const bonusPlans = [
  {
    referral_plan: 'Comprehensive, 1 year',
    price_including_GST: '11,800',
    referral_bonus_price: '1,000',
  },
  {
    referral_plan: 'Comprehensive with KFEL, 1 year',
    price_including_GST: '17,700',
    referral_bonus_price: '1,500',
  },
  {
    referral_plan: 'Mobile Tavrel Online, 1 year',
    price_including_GST: '3,540',
    referral_bonus_price: '300',
  },
];

/** What a visitor sees before signing in, and the dashboard's latest citations. */
export const welcomeRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'opi/ecitation',
    open: true,
    answer: ({ account, query }) => {
      // A visitor without an account passes this check; an account with no active subscription
      // does not.
      if (account && !account.activeSubscriptions.length)
        return { json: { err_code: 'err_sub_100' } };
      // A missing limit, '0' or 'abc' gives 0 or NaN and so falls back to 10, while '25' stays 25.
      return {
        json: { err_code: 'success', ...latestCitations(Number(query.get('limit')) || 10) },
      };
    },
  },
  {
    method: 'GET',
    path: 'opi/user/FreeTrailMSG',
    open: true,
    answer: () => ({
      json: {
        err_code: 'SUCCESS',
        trail_MSG: 'Register today and read every journal free of charge for 7 days.',
      },
    }),
  },
  {
    method: 'GET',
    path: 'opi/o/referral/bonus',
    open: true,
    answer: () => ({ json: { err_code: 'SUCCESS', bonus_plans: bonusPlans } }),
  },
];
