/*
 * Fixes the sentence and the look that a history entry gets from its product, action and metadata.
 * A refund has its own wording whatever the metadata says. A count of 0 reads like no count, and a
 * price change names its range only with usable prices: '210000.00' and 215000.5 become 210,000
 * and 215,000.50, while a start of 0 drops the range. Unknown products fall back to a general
 * sentence about credits.
 */
import { getProductSlugObject } from './getProductSlugObject';
import type { CreditConsumptionEntry } from './historyApi';

// prettier-ignore
test.each<[product: string, action: string, CreditConsumptionEntry['metadata'], string]>([
  ['onepackage-photography', 'refunded', { count: 3 }, '**Refund** for Static Photos received on'],
  ['onepackage-photography', 'placed', { count: 0 }, '**Static Photos** requested on'],
  ['onepackage-photography', 'placed', { count: 3 }, '**Static Photos** requested for 3 car(s) on'],
  ['onepackage-view360', 'refunded', undefined, '**Refund** for 360 Spin received on'],
  ['onepackage-view360', 'placed', undefined, '**360 Spin** requested on'],
  ['onepackage-view360', 'auto_placed', { count: 2 }, '**360 Spin** requested for 2 car(s) on'],
  ['onepackage-renew', 'placed', undefined, 'Listing **posted/activated** on'],
  ['rental-renew', 'refunded', undefined, '**Refund** for post/activate Listing received on'],
  ['rental-renew', 'anything', undefined, 'Listing **auto-renewed** on'],
  ['onepackage-listing-details-update', 'refunded', undefined, '**Refund** for Listing Details update received on'],
  ['onepackage-listing-details-update', 'auto_placed', undefined, '**Listing Details** updated on'],
  ['onepackage-price-increase', 'refunded', { price_from: 1, price_to: 2 }, '**Refund** for Price Increase received on'],
  ['onepackage-price-increase', 'placed', { price_from: '210000.00', price_to: 215000.5 }, '**Price Increased** from aed 210,000 to 215,000.50 on'],
  ['onepackage-price-increase', 'placed', { price_from: 0, price_to: 215000 }, '**Price increased** on'],
  ['onepackage-price-increase', 'placed', undefined, '**Price increased** on'],
  ['onepackage-cotd_ads', 'refunded', undefined, '**Refund** for Car of the Day received on'],
  ['onepackage-cotd_ads', 'auto_placed', undefined, '**Car of the Day** applied on'],
  ['rental-premium_ads', 'auto_placed', undefined, '**Premium** auto-applied on'],
  ['something-new', 'placed', undefined, '**Credits** applied on'],
])('%s, %s, %j reads: %s', (product_slug, action, metadata, desc) => {
  // Only the sentence is compared; its ** marks are part of the result, since the row turns them
  // into bold text.
  expect(getProductSlugObject({ product_slug, action, metadata }).desc).toBe(desc);
});

// The automatic renewal is asked for first on purpose: if it wrote its glyph into the shared look
// of renewals, the placed one after it would show the refresh icon too.
test('an automatic renewal has its own glyph, and leaves the others theirs', () => {
  const renewal = (action: string) => getProductSlugObject({ product_slug: 'onepackage-renew', action });
  // Only the named fields are compared, so the sentence and the date may be anything here.
  expect(renewal('auto_placed')).toMatchObject({
    icon: 'refresh',
    color: '$green600',
    bgColor: '$singletons100',
  });
  expect(renewal('placed')).toMatchObject({ icon: 'directions-car', color: '$grey600' });
});

// All fields of an entry may be missing. The row still needs a badge and a sentence then, and an
// empty text as the date, because it calls replace on it.
test('an entry that says nothing still has a look, and no date', () => {
  expect(getProductSlugObject({})).toMatchObject({
    icon: 'directions-car',
    desc: '**Credits** applied on',
    date: '',
  });
});
