/*
 * Makes up the ledger rows of an account for the current month and the one before. A month starts
 * as a list of charges without cars, and the account's package decides which list applies. Each
 * charge then gets a moment in the month and, unless it is a shoot, one of the live listings, and
 * `entryOf` turns it into a priced row. The rows are only returned: the dealer's own ledger stays
 * as it is.
 */
import { gulfDayStart, monthStart } from '../world/dates';
import type { Dealer, LedgerEntry, StoredListing } from '../world/types';
import { type Charge, entryOf } from './ledger';
import { creditsFor, type Product } from './prices';

type Past = Omit<Charge, 'listing'>;

/**
 * The credits are fixed here, since no count reaches `entryOf`: 4 of photography at 20 make one
 * row of 80.
 */
const shoot = (product: Product, count: number): Past => ({
  product,
  credits: creditsFor(product) * count,
  metadata: { count },
});

const refund = (product: Product): Past => ({ product, action: 'refunded' });
const automatic = (product: Product): Past => ({ product, action: 'auto_placed' });
const times = (count: number, product: Product): Past[] => Array.from({ length: count }, () => ({ product }));

const ADS: Past[] = [
  { product: 'premium_ads' },
  automatic('renew'),
  { product: 'refresh' },
  { product: 'featured_ads' },
  { product: 'renew' },
  automatic('premium_ads'),
  automatic('refresh'),
  { product: 'renew' },
];

/** Each kind of row at least once, newest first. */
const MONTH_OF_ONE_PACKAGE: Past[] = [
  ...ADS.slice(0, 3),
  shoot('photography', 4),
  { product: 'price-increase' },
  { product: 'cotd_ads' },
  refund('featured_ads'),
  ...ADS.slice(3),
  shoot('view360', 3),
  automatic('featured_ads'),
  automatic('refresh-premium'),
  automatic('refresh-featured'),
  { product: 'listing-details-update' },
  refund('renew'),
  refund('photography'),
  refund('view360'),
  refund('price-increase'),
  refund('listing-details-update'),
  { product: 'price-increase', metadata: {} },
  { product: 'photography' },
  { product: 'view360' },
  { product: 'listing-details-update' },
  ...ADS,
  ...ADS,
];

const FOR_SALE_ONLY: Product[] = ['cotd_ads', 'photography', 'view360'];

const MONTH_OF_BUCKETS = [...times(3, 'cotd_ads'), ...times(14, 'premium_ads'), ...times(18, 'featured_ads')];

/** What an account has spent this month and the month before, newest first. */
export function pastMonthsOf(dealer: Pick<Dealer, 'information' | 'listings'>, now: number): LedgerEntry[] {
  const { agent_info, accounts } = dealer.information;
  // Charges take these cars in turn, by index modulo their number, so an empty list has to end the
  // work on the next line.
  const cars = dealer.listings.filter(({ status }) => status === 'live').slice(0, 12);
  if (!agent_info || cars.length === 0) return [];

  const spread = (charges: Past[], from: number, to: number) =>
    charges.flatMap((charge, i) => {
      // Spaces the charges evenly, strictly inside the span and with the first one latest: three
      // charges between 0 and 400 land on 300, 200 and 100.
      const time = Math.floor(to - ((to - from) * (i + 1)) / (charges.length + 1));
      return entryOf(dealer, withCar(charge, cars[i % cars.length]!), time) ?? [];
    });

  const month = agent_info.migrated_to_onepackage
    ? MONTH_OF_ONE_PACKAGE.filter(
        ({ product }) => !accounts.is_rental_agent || !FOR_SALE_ONLY.includes(product),
      )
    : MONTH_OF_BUCKETS;
  const start = monthStart(now);
  const today = gulfDayStart(now);
  // refreshes also have a daily allowance, which the first day of a month must not overdraw
  const refreshes = agent_info.migrated_to_onepackage
    ? []
    : [
        ...spread(times(4, 'refresh'), today, now),
        ...spread(times(today > start ? 81 : 0, 'refresh'), start, today),
      ];
  // Refreshes fall between the other rows of this month, so the joined lists are newest first only
  // after sorting.
  return [...spread(month, start, now), ...refreshes, ...spread(month, monthStart(now, -1), start)].sort(
    (one, other) => other.time - one.time,
  );
}

/** A photographer's visit belongs to no listing. */
function withCar(charge: Past, listing: StoredListing): Charge {
  if (charge.product === 'photography' || charge.product === 'view360') return charge;
  // Only a default: a charge with metadata of its own, even an empty object, overrides these
  // prices.
  const prices = { price_from: listing.price - 2500, price_to: listing.price };
  return { ...(charge.product === 'price-increase' && { metadata: prices }), ...charge, listing };
}
