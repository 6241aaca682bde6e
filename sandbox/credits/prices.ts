/** What credits are spent on. A product's slug is its name behind "onepackage-" or "rental-". */
export type Product = keyof typeof BASE_PRICES;

const BASE_PRICES = {
  renew: 15,
  premium_ads: 60,
  featured_ads: 30,
  refresh: 5,
  'refresh-premium': 4,
  'refresh-featured': 3,
  cotd_ads: 150,
  'price-increase': 5,
  'listing-details-update': 5,
  photography: 20,
  view360: 30,
};

/** These cost the same for every car. */
const FLAT: Product[] = ['photography', 'view360', 'listing-details-update'];

/** A rental account has slugs of its own for these. */
const RENTED: Product[] = [
  'renew',
  'premium_ads',
  'featured_ads',
  'refresh',
  'refresh-premium',
  'refresh-featured',
];

export const slugOf = (product: Product, isRental: boolean) =>
  `${isRental && RENTED.includes(product) ? 'rental' : 'onepackage'}-${product}`;

export function productOf(slug: string) {
  const name = slug.replace(/^(onepackage|rental)-/, '');
  return Object.hasOwn(BASE_PRICES, name) ? (name as Product) : undefined;
}

/** What a product costs an account with one package: the dearer the car, the more, up to threefold. */
export function creditsFor(product: Product, car?: { price: number }) {
  const steps = FLAT.includes(product) ? 0 : Math.min(8, Math.floor((car?.price ?? 0) / 50_000));
  return Math.round(BASE_PRICES[product] * (1 + steps / 4));
}
