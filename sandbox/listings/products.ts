import { spendCredits } from '../credits/ledger';
import type { Product } from '../credits/prices';
import { dateTime, DAY, displayDate } from '../world/dates';
import type { Dealer, StoredListing } from '../world/types';

/** How many days a product lasts, and the listing's fields that say whether and when it applies itself again. */
const PERIODS = {
  premium_ads: { days: 7, flag: 'is_auto_premium', next: 'will_auto_premium_on' },
  featured_ads: { days: 7, flag: 'is_auto_feature', next: 'will_auto_feature_on' },
  refresh: { days: 1, flag: 'is_auto_refresh', next: 'will_auto_refresh_on' },
  renew: { days: 30, flag: 'is_auto_renew', next: 'will_auto_renew_on' },
} as const;

export type Periodic = keyof typeof PERIODS;
export type Boost = Exclude<Periodic, 'renew'>;

export const isPeriodic = (product: Product | undefined): product is Periodic =>
  product !== undefined && product in PERIODS;

/** When a product that is applied now ends. */
export const endOf = (product: Product, now: number) =>
  dateTime(now + (isPeriodic(product) ? PERIODS[product].days : 1) * DAY);

// Each action changes the listing, or says why it does not.
type Refusal = string | undefined;

const NO_CREDITS = 'You do not have enough credits.';
const ABILITIES = {
  premium_ads: 'can_premium',
  featured_ads: 'can_feature',
  refresh: 'can_refresh',
} as const;

export function boost(dealer: Dealer, listing: StoredListing, product: Boost, now: number): Refusal {
  if (listing.status !== 'live' || !listing[ABILITIES[product]])
    return 'This listing cannot have this product now.';
  // The app offers these their products as any other, so that a partial success can be seen.
  if (listing.is_reserved) return 'A reserved car cannot be promoted.';
  if (!spendCredits(dealer, [{ product, listing }], now)) return NO_CREDITS;

  if (product === 'refresh') {
    Object.assign(listing, { can_refresh: false, refreshed_at: dateTime(now) });
    return;
  }
  const isPremium = product === 'premium_ads';
  listing[isPremium ? 'is_premium' : 'is_featured'] = true;
  listing.products_info[isPremium ? 'premium_expires_on' : 'featured_expires_on'] = endOf(product, now);
  const can_refresh = dealer.information.agent_info?.migrated_to_onepackage ?? false;
  Object.assign(listing, { can_premium: false, can_feature: false, can_refresh });
}

/** Switches whether a product applies itself again when it ends, and says when that is. */
export function setAutomatic(listing: StoredListing, product: Periodic, isOn: boolean, now: number) {
  const { flag, next } = PERIODS[product];
  listing.products_info[flag] = isOn;
  listing.products_info[next] = isOn ? nextTimeOf(listing, product, now) : '';
  return listing.products_info[next];
}

/** When a listing's running period of a product ends; else when one that begins now would. */
export function nextTimeOf(listing: StoredListing, product: Product, now: number) {
  const ends: Partial<Record<Product, string>> = {
    premium_ads: listing.products_info.premium_expires_on,
    featured_ads: listing.products_info.featured_expires_on,
    renew: listing.status === 'live' ? listing.expiry_date : '',
  };
  const end = ends[product];
  return end && Date.parse(end) > now ? end : endOf(product, now);
}

export function pause(listing: StoredListing, now: number): Refusal {
  if (listing.status !== 'live') return 'Only a live listing can be deactivated.';
  for (const product of Object.keys(PERIODS) as Periodic[]) setAutomatic(listing, product, false, now);
  Object.assign(listing.products_info, { premium_expires_on: '', featured_expires_on: '' });
  Object.assign(listing, {
    ...endIn30Days(now),
    status: 'paused',
    can_premium: false,
    can_feature: false,
    can_refresh: false,
    is_premium: false,
    is_featured: false,
    is_cotd_eligible: false,
    can_be_cotd: false,
    ...WITHOUT_COTD_DAYS,
  });
}

export const WITHOUT_COTD_DAYS = { is_cotd_active: false, is_cotd_booked: false, cotd_booked_slots: [] };

export function unpause(dealer: Dealer, listing: StoredListing, now: number): Refusal {
  if (listing.status !== 'paused') return 'This listing is not inactive.';
  const product = dealer.information.agent_info?.migrated_to_onepackage ? 'renew' : 'refresh';
  if (!spendCredits(dealer, [{ product, listing }], now)) return NO_CREDITS;
  Object.assign(listing, {
    ...endIn30Days(now),
    status: 'live',
    can_premium: true,
    can_feature: true,
    refreshed_at: dateTime(now),
  });
}

/** A live ad runs so long, and a paused one is kept so long. */
function endIn30Days(now: number) {
  const expiry_date = endOf('renew', now);
  return { expiry_date, expires_on: displayDate(Date.parse(expiry_date)) };
}
