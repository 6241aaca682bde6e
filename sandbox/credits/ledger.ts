import { gulfDayOf } from '../world/dates';
import type { CreditBucket, Dealer, DealerPackage, LedgerEntry, StoredListing } from '../world/types';
import { creditsFor, type Product, slugOf } from './prices';

export type Charge = {
  product: Product;
  listing?: StoredListing;
  /** Without it: the product's price for the listing's car. From a bucket every charge takes one credit. */
  credits?: number;
  /** Without it: "placed". "refunded" gives the credits back, and is never refused. */
  action?: LedgerEntry['action'];
  metadata?: LedgerEntry['metadata'];
};

/** The buckets that pay for a product, where an account has a bucket for each. The rest is free there. */
const BUCKETS: Partial<Record<Product, string[]>> = {
  cotd_ads: ['cotd-ad-credits'],
  premium_ads: ['premium-ad-credits'],
  featured_ads: ['featured-ad-credits'],
  refresh: ['monthly-credits', 'daily-credits'],
};

/** Writes all charges into the ledger, or, when the credits do not reach, none of them and says false. */
export function spendCredits(dealer: Dealer, charges: Charge[], now = Date.now()): boolean {
  const entries = charges.flatMap(charge => entryOf(dealer, charge, now) ?? []);
  const after = { information: dealer.information, ledger: [...entries, ...dealer.ledger] };
  if (entries.some(({ product, action }) => action !== 'refunded' && creditsLeft(after, product, now) < 0)) {
    return false;
  }
  dealer.ledger.unshift(...entries);
  return true;
}

/** The ledger's row for a charge; none for what is free. */
export function entryOf({ information }: Pick<Dealer, 'information'>, charge: Charge, time: number) {
  const { product, listing, credits, action = 'placed', metadata } = charge;
  const hasOnePackage = information.agent_info?.migrated_to_onepackage;
  if (!hasOnePackage && !BUCKETS[product]) return undefined;
  const amount = hasOnePackage ? (credits ?? creditsFor(product, listing)) : 1;
  return { time, product, action, credits: amount, listingId: listing?.id, metadata } satisfies LedgerEntry;
}

type Account = Pick<Dealer, 'information' | 'ledger'>;

/** What is left to pay for a product: the one balance, or the emptiest of the product's buckets. */
export function creditsLeft(account: Account, product: Product, now = Date.now()): number {
  const credits = creditsOf(account, now);
  if (!credits) return 0;
  if (!Array.isArray(credits)) return credits.total - credits.used;
  const left = (BUCKETS[product] ?? []).map(slug => {
    const bucket = credits.find(one => one.slug === slug && one.active);
    // without such a bucket, whatever was spent from it is owed
    return bucket ? bucket.total - bucket.used : -usedOf(slug, account.ledger, now);
  });
  return Math.min(...left);
}

/** The breakdown counts these with their like. */
const COUNTED_AS: Partial<Record<Product, Product>> = {
  'refresh-premium': 'refresh',
  'refresh-featured': 'refresh',
  view360: 'photography',
};

/** The package's credits as they are sent: its allowances, and what the ledger has used of them this month. */
export function creditsOf(
  { information, ledger }: Account,
  now: number,
): DealerPackage['credits'] | undefined {
  const credits = information.agent_info?.credits;
  if (!credits) return undefined;
  if (Array.isArray(credits)) {
    return credits.map<CreditBucket>(bucket => ({ ...bucket, used: usedOf(bucket.slug, ledger, now) }));
  }
  const entries = entriesOfMonth(ledger, gulfDayOf(now)).map(entry => ({
    ...entry,
    product: COUNTED_AS[entry.product] ?? entry.product,
  }));
  const products_breakdown = [...new Set(entries.map(({ product }) => product))]
    .map(product => ({
      product_slug: slugOf(product, information.accounts.is_rental_agent),
      used: sumOf(entries.filter(entry => entry.product === product)),
    }))
    .filter(({ used }) => used !== 0);
  return { total: credits.total, used: sumOf(entries), products_breakdown };
}

/** The entries of the month that a day ("2026-01-12") lies in, or of all months up to that of another day. */
export const entriesOfMonth = (ledger: LedgerEntry[], day: string, lastDay = day) =>
  ledger.filter(({ time }) => {
    const month = gulfDayOf(time).slice(0, 7);
    return month >= day.slice(0, 7) && month <= lastDay.slice(0, 7);
  });

function usedOf(bucket: string, ledger: LedgerEntry[], now: number) {
  return sumOf(
    entriesOfMonth(ledger, gulfDayOf(now))
      .filter(({ product }) => BUCKETS[product]?.includes(bucket))
      .filter(({ time }) => bucket !== 'daily-credits' || gulfDayOf(time) === gulfDayOf(now)),
  );
}

const sumOf = (entries: LedgerEntry[]) =>
  entries.reduce((sum, { action, credits }) => sum + (action === 'refunded' ? -credits : credits), 0);
