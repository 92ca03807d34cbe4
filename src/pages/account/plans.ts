/** One length of a plan, priced in rupees before tax. */
export interface PlanOption {
  readonly id: string | number;
  readonly duration: string | number;
  readonly unit: string;
  readonly price_inr: string | number;
  readonly description: string;
}

export interface SubscriptionPlan {
  readonly journal: string;
  readonly type: string;
  readonly sub: string;
  readonly description: string;
  /** Null where there is none. */
  readonly available: readonly PlanOption[] | null;
}

/** A plan of one package bears its name alone; others name both parts. */
export function planName(
  { journal, type, sub }: Pick<SubscriptionPlan, 'journal' | 'type' | 'sub'>,
  plus: string,
): string {
  return type === 'JOURNAL' ? journal : journal + plus + sub;
}
