import { DAY, dateTime } from './dates';
import type { DealerPackage } from './types';

/** One balance of credits for every product. */
export function packageOf(now: number, listings: number): DealerPackage {
  const total = Math.max(1000, Math.ceil(listings / 50) * 500);
  const used = Math.round(total * 0.38);
  const breakdown = [
    { product_slug: 'onepackage-premium_ads', share: 0.34 },
    { product_slug: 'onepackage-featured_ads', share: 0.18 },
    { product_slug: 'onepackage-refresh', share: 0.14 },
    { product_slug: 'onepackage-photography', share: 0.06 },
  ].map(({ product_slug, share }) => ({ product_slug, used: Math.round((used * share) / 10) * 10 }));
  const rest = used - breakdown.reduce((sum, product) => sum + product.used, 0);
  return {
    migrated_to_onepackage: true,
    credits: {
      total,
      used,
      products_breakdown: [{ product_slug: 'onepackage-renew', used: rest }, ...breakdown],
    },
    ...commonOf(now, listings),
    renews_at: dateTime(now + 19 * DAY),
  };
}

/** A bucket of credits for each product. */
export function bucketsOf(now: number, listings: number): DealerPackage {
  return {
    migrated_to_onepackage: false,
    credits: [
      { slug: 'cotd-ad-credits', name: 'Car of the Day', used: 3, total: 5, active: true },
      { slug: 'premium-ad-credits', name: 'Premium Ads', used: 14, total: 30, active: true },
      { slug: 'featured-ad-credits', name: 'Featured Ads', used: 18, total: 20, active: true },
      { slug: 'monthly-credits', name: 'Monthly Credits', used: 85, total: 150, active: true },
      { slug: 'daily-credits', name: 'Daily Credits', used: 4, total: 10, active: true },
    ],
    ...commonOf(now, listings),
  };
}

const commonOf = (now: number, listings: number) => ({
  // `used` is counted when the information is sent
  live: { used: 0, total: Math.ceil((listings * 1.15) / 10) * 10 },
  expires_at: dateTime(now + 230 * DAY),
  has_call_tracking_access: true,
});
