/** What a referral brings, by the plan that is bought. */
export const bonusPlans = [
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
