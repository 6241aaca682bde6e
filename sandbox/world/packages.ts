import { dateTime, DAY, monthStart } from './dates';
import type { DealerPackage } from './types';

// Only the allowances stand here. What is used of them is counted when the information is sent.

/** One balance of credits for every product. */
export function packageOf(now: number, listings: number): DealerPackage {
  return {
    migrated_to_onepackage: true,
    credits: { total: Math.max(5000, Math.ceil(listings / 50) * 500), used: 0, products_breakdown: [] },
    ...commonOf(now, listings),
    renews_at: dateTime(monthStart(now, 1)),
  };
}

/** A bucket of credits for each product. */
export function bucketsOf(now: number, listings: number): DealerPackage {
  return {
    migrated_to_onepackage: false,
    credits: [
      { slug: 'cotd-ad-credits', name: 'Car of the Day', used: 0, total: 5, active: true },
      { slug: 'premium-ad-credits', name: 'Premium Ads', used: 0, total: 30, active: true },
      { slug: 'featured-ad-credits', name: 'Featured Ads', used: 0, total: 20, active: true },
      { slug: 'monthly-credits', name: 'Monthly Credits', used: 0, total: 150, active: true },
      { slug: 'daily-credits', name: 'Daily Credits', used: 0, total: 10, active: true },
    ],
    ...commonOf(now, listings),
    has_call_tracking_access: false,
  };
}

const commonOf = (now: number, listings: number) => ({
  live: { used: 0, total: Math.max(10, Math.ceil((listings * 1.15) / 10) * 10) },
  expires_at: dateTime(now + 230 * DAY),
  has_call_tracking_access: true,
});
