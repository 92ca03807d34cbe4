import { asText, listOf, recordOf, type Reading } from '../../providers/reading';

/** One length of a plan, priced in rupees before tax. */
const planOption = recordOf({ id: asText, duration: asText, unit: asText, price_inr: asText });
export type PlanOption = Reading<typeof planOption>;

export const subscriptionPlan = recordOf({
  journal: asText,
  type: asText,
  sub: asText,
  description: asText,
  available: listOf(planOption),
});
export type SubscriptionPlan = Reading<typeof subscriptionPlan>;

/** A plan of one package bears its name alone; others name both parts. */
export function planName(
  { journal, type, sub }: Pick<SubscriptionPlan, 'journal' | 'type' | 'sub'>,
  plus: string,
): string {
  return type === 'JOURNAL' ? journal : journal + plus + sub;
}

/** Tells one plan from another, also among what was bought. */
export const planKey = ({ journal, sub }: Pick<SubscriptionPlan, 'journal' | 'sub'>): string =>
  `${journal}+${sub}`.toLowerCase();
