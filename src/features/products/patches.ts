import { getDateFormatted } from '#/core/format';
import { type Listing, LISTING_STATUS } from '#/features/listings';
import { AUTOMATIC, type AutomaticProduct, type Boost } from './products';

// What actions make of a listing. The lists and the detail page show it without waiting for the back end.

type Patch = Partial<Listing>;

const withoutProducts: Patch = {
  is_premium: false,
  is_featured: false,
  is_cotd_booked: false,
  is_cotd_active: false,
  is_cotd_eligible: false,
  can_refresh: false,
};

/** Pausing and publishing again change the day on which an ad ends. Until the new one is known, none is shown. */
const withoutEnd: Patch = { expires_on: undefined, expiry_date: undefined };

export const paused: Patch = {
  ...withoutProducts,
  ...withoutEnd,
  status: LISTING_STATUS.PAUSED,
  can_feature: false,
  can_premium: false,
  products_info: {
    is_auto_refresh: false,
    is_auto_premium: false,
    is_auto_feature: false,
    is_auto_renew: false,
    will_auto_refresh_on: '',
    will_auto_premium_on: '',
    will_auto_feature_on: '',
    will_auto_renew_on: '',
    premium_expires_on: '',
    featured_expires_on: '',
  },
};

export const unpaused: Patch = {
  ...withoutProducts,
  ...withoutEnd,
  status: LISTING_STATUS.LIVE,
  can_feature: true,
  can_premium: true,
};

/** What says that an ad has a product. A refresh leaves none. */
const FLAG = { premium: 'is_premium', featured: 'is_featured' } as const;

export function boosted(product: Boost): Patch {
  if (product === 'refresh') return { can_refresh: false, refreshed_at: getDateFormatted() };
  return {
    [FLAG[product]]: true,
    can_premium: false,
    can_feature: false,
    can_refresh: false,
  };
}

/** Where `products_info` keeps the time that a purchase answers with: a product's end or, for a refresh, the next one. */
export const EXPIRY = {
  premium: 'premium_expires_on',
  featured: 'featured_expires_on',
  refresh: 'will_auto_refresh_on',
} as const;

/** With one package a product ends when the answer says, or applies itself again then. */
export function boostedWithOnePackage(product: Boost, isAutomatic: boolean, end: string | undefined): Patch {
  const { products_info } = switched(product, isAutomatic, end);
  if (product === 'refresh') return { ...boosted(product), products_info };
  // Only one package refreshes an ad that stands out already.
  return {
    ...boosted(product),
    can_refresh: true,
    products_info: { ...products_info, [EXPIRY[product]]: end },
  };
}

export function switched(product: AutomaticProduct, isOn: boolean, nextTime: string | undefined): Patch {
  const { flag, next } = AUTOMATIC[product];
  return { products_info: { [flag]: isOn, [next]: (isOn && nextTime) || null } };
}
