/** The buckets that a credit package holds. */
export const CreditSlug = {
  PREMIUM: 'premium-ad-credits',
  FEATURE: 'featured-ad-credits',
  MONTHLY: 'monthly-credits',
  DAILY: 'daily-credits',
  COTD: 'cotd-ad-credits',
} as const;

export type CreditSlugValue = (typeof CreditSlug)[keyof typeof CreditSlug];

/** The listing's field that says whether a product may be applied. */
export const CreditKey = {
  PREMIUM: 'can_premium',
  FEATURE: 'can_feature',
  REFRESH: 'can_refresh',
  COTD: 'is_cotd_eligible',
} as const;

/** The listing's field that says whether a product is active. @public */
export const CreditType = {
  PREMIUM: 'is_premium',
  FEATURE: 'is_featured',
  REFRESH: 'can_refresh',
  COTD: 'is_cotd_active',
} as const;

/** How an entry of the credit consumption came about. */
export const creditActions = {
  PLACED: 'placed',
  AUTO_PLACED: 'auto_placed',
  REFUNDED: 'refunded',
} as const;

/** The outcome of a product that was applied to several listings. */
export const OP_MESSAGE_TYPE = { FAILURE: 'FAILURE', PARTIAL: 'PARTIAL', SUCCESS: 'SUCCESS' } as const;
