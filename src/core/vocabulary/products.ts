/** Product slugs of one-package and rental accounts. */
export const OP_VAS_HISTORY_PRODUCTS = {
  COTD: 'onepackage-cotd_ads',
  FEATURED_ADS: 'onepackage-featured_ads',
  REFRESH: 'onepackage-refresh',
  REFRESH_FEATURED: 'onepackage-refresh-featured',
  REFRESH_PREMIUM: 'onepackage-refresh-premium',
  PREMIUM: 'onepackage-premium_ads',
  RENEW: 'onepackage-renew',
  PRICE_INCREASE: 'onepackage-price-increase',
  LISTING_DETAILS_UPDATE: 'onepackage-listing-details-update',
  SPIN_PHOTOGRAPHY: 'onepackage-photography',
  VIEW360_PHOTOGRAPHY: 'onepackage-view360',
  RENTAL_RENEW: 'rental-renew',
  RENTAL_REFRESH: 'rental-refresh',
  RENTAL_REFRESH_FEATURED: 'rental-refresh-featured',
  RENTAL_REFRESH_PREMIUM: 'rental-refresh-premium',
  RENTAL_PREMIUM: 'rental-premium_ads',
  RENTAL_FEATURED: 'rental-featured_ads',
} as const;

export type ProductSlug = (typeof OP_VAS_HISTORY_PRODUCTS)[keyof typeof OP_VAS_HISTORY_PRODUCTS];

/** What a rental account uses in place of a sales slug. A slug that is missing here stays as it is. */
export const OP_VAS_SALES_TO_RENTAL_MAPPING: Readonly<Record<string, ProductSlug | undefined>> = {
  'onepackage-premium_ads': 'rental-premium_ads',
  'onepackage-featured_ads': 'rental-featured_ads',
  'onepackage-refresh': 'rental-refresh',
  'onepackage-renew': 'rental-renew',
};

/** The order in which a one-package account sees what its credits were used for. */
export const OPS_VAS_ACTIONS_SLUG_ORDER: readonly string[] = [
  'onepackage-cotd_ads',
  'onepackage-premium_ads',
  'onepackage-featured_ads',
  'onepackage-refresh',
  'onepackage-photography',
  'onepackage-listing-details-update',
  'onepackage-renew',
];

/** @public */
export const OPS_VAS_ACTION_SLUG = [
  'cotd-ad-credits',
  'premium-ad-credits',
  'featured-ad-credits',
  'monthly-credits',
] as const;

/** @public */
export const OPS_RENTAL_VAS_ACTION_SLUG = [
  'premium-ad-credits',
  'featured-ad-credits',
  'monthly-credits',
] as const;

/** The badge of a rental listing. */
export const RENTAL_VAS_PRODUCTS = {
  PREMIUM: 'premium',
  FEATURED: 'featured',
  STANDARD: 'standard_ad',
} as const;

/** Products in the history of a credit-package listing. */
export const VAS_HISTORY_PRODUCTS = {
  COTD: 'cotd_ads',
  FEATURED_ADS: 'featured_ads',
  REFRESH: 'used-cars-refresh-limit',
  PREMIUM: 'premium_ads',
} as const;
