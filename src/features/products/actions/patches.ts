import { getDateFormatted } from '#/core/format';
import { type Listing, LISTING_STATUS } from '#/features/listings';
import { AUTOMATIC, type AutomaticProduct, type Boost } from '../products';

// What actions make of a listing. The lists and the detail page show it without asking the back end again.

type Patch = Partial<Listing>;

const withoutProducts: Patch = {
  is_premium: false,
  is_featured: false,
  is_cotd_booked: false,
  is_cotd_active: false,
  is_cotd_eligible: false,
  can_refresh: false,
};

export const paused: Patch = {
  ...withoutProducts,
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
  status: LISTING_STATUS.LIVE,
  can_feature: true,
  can_premium: true,
};

export function boosted(product: Boost, isOnePackage: boolean): Patch {
  if (product === 'refresh') return { can_refresh: false, refreshed_at: getDateFormatted() };
  return {
    [product === 'premium' ? 'is_premium' : 'is_featured']: true,
    can_premium: false,
    can_feature: false,
    // Only one package refreshes an ad that stands out already.
    can_refresh: isOnePackage,
  };
}

export function switched(product: AutomaticProduct, isOn: boolean, nextTime: string | undefined): Patch {
  const { flag, next } = AUTOMATIC[product];
  return { products_info: { [flag]: isOn, [next]: (isOn && nextTime) || null } };
}
