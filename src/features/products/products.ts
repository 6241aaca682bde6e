import {
  AGENT_ACCOUNT_TYPE,
  type AgentAccountType,
  CreditKey,
  CreditSlug,
  OP_VAS_HISTORY_PRODUCTS,
  OP_VAS_SALES_TO_RENTAL_MAPPING,
  VasActionIconsMapping,
} from '#/core/vocabulary';

/**
 * The paid products, in the order in which they are offered. `ability` is the listing's word that it may have the
 * product; `credits` are the buckets of a credit package that can pay for it.
 */
export const PRODUCTS = {
  cotd: { label: 'cotd_long', ability: CreditKey.COTD, credits: [CreditSlug.COTD] },
  premium: { label: 'premium', ability: CreditKey.PREMIUM, credits: [CreditSlug.PREMIUM] },
  featured: { label: 'featured', ability: CreditKey.FEATURE, credits: [CreditSlug.FEATURE] },
  refresh: { label: 'refresh', ability: CreditKey.REFRESH, credits: [CreditSlug.MONTHLY, CreditSlug.DAILY] },
} as const;

export type Product = keyof typeof PRODUCTS;

export const lookOf = (product: Product) => VasActionIconsMapping[PRODUCTS[product].credits[0]];

/** What is bought for any number of listings at once. The car of the day is booked, for one. */
export const BOOSTS = ['premium', 'featured', 'refresh'] as const;
export type Boost = (typeof BOOSTS)[number];

/** The word for a product in the keys of its texts. */
export const BOOST_WORDS = { premium: 'premium', featured: 'featured', refresh: 'refreshed' } as const;

/** What one package can apply again by itself: the product's slug, and the fields of `products_info` that say whether and when. */
export const AUTOMATIC = {
  premium: { slug: OP_VAS_HISTORY_PRODUCTS.PREMIUM, flag: 'is_auto_premium', next: 'will_auto_premium_on' },
  featured: {
    slug: OP_VAS_HISTORY_PRODUCTS.FEATURED_ADS,
    flag: 'is_auto_feature',
    next: 'will_auto_feature_on',
  },
  refresh: { slug: OP_VAS_HISTORY_PRODUCTS.REFRESH, flag: 'is_auto_refresh', next: 'will_auto_refresh_on' },
  renew: { slug: OP_VAS_HISTORY_PRODUCTS.RENEW, flag: 'is_auto_renew', next: 'will_auto_renew_on' },
} as const;

export type AutomaticProduct = keyof typeof AUTOMATIC;

/** The word for switching one of them in the keys of its texts. */
export function wordOfSwitch(product: AutomaticProduct, isOn: boolean) {
  if (product === 'renew') return isOn ? 'autorenew' : 'disable_autorenew';
  return isOn ? 'auto_apply' : 'auto_apply_disable';
}

/** The product under the slug that this kind of agent uses. */
export const getAValidVasProductBasedOnAgentType = (agentType: AgentAccountType, slug: string) =>
  (agentType === AGENT_ACCOUNT_TYPE.RENTAL && OP_VAS_SALES_TO_RENTAL_MAPPING[slug]) || slug;
