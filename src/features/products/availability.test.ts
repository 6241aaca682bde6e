import type { Listing } from '#/features/listings';
import type { PackageInfo } from '#/features/session';
import { creditRules } from './availability';
import type { Product } from './products';

const able = { can_premium: true, can_feature: true, can_refresh: true, is_cotd_eligible: true };
const car = (fields: Partial<Listing> = {}): Listing => ({
  id: 'a',
  legacy_id: 1,
  status: 'live',
  ...able,
  ...fields,
});

const ONE_PACKAGE = { migrated_to_onepackage: true, credits: { total: 10, used: 10 } };
const withLeft = (left: Record<string, number>): PackageInfo => ({
  credits: Object.entries(left).map(([slug, rest]) => ({ slug, total: 5, used: 5 - rest, active: true })),
});

test.each<[string, PackageInfo, Product, Listing[], boolean]>([
  ['a credit for each', withLeft({ 'premium-ad-credits': 2 }), 'premium', [car(), car()], true],
  ['one credit too few', withLeft({ 'premium-ad-credits': 2 }), 'premium', [car(), car(), car()], false],
  ['credits of another product', withLeft({ 'premium-ad-credits': 5 }), 'featured', [car()], false],
  [
    'a refresh from the daily credits',
    withLeft({ 'monthly-credits': 0, 'daily-credits': 1 }),
    'refresh',
    [car()],
    true,
  ],
  ['a refresh from the monthly ones', withLeft({ 'monthly-credits': 1 }), 'refresh', [car()], true],
  [
    'the two do not add up',
    withLeft({ 'monthly-credits': 1, 'daily-credits': 1 }),
    'refresh',
    [car(), car()],
    false,
  ],
  ['no package', {}, 'premium', [car()], false],
  ['one package is not asked for its balance', ONE_PACKAGE, 'cotd', [car()], true],
  ['one of them is paused', ONE_PACKAGE, 'premium', [car(), car({ status: 'paused' })], false],
  ['one of them cannot have it', ONE_PACKAGE, 'featured', [car(), car({ can_feature: false })], false],
])('%s', (_, packageInfo, product, listings, isActive) => {
  expect(creditRules(packageInfo).isVASActive(product, listings)).toBe(isActive);
});

test.each<[PackageInfo, boolean, number]>([
  [withLeft({ 'cotd-ad-credits': 0 }), true, 0],
  [{ credits: [{ slug: 'cotd-ad-credits', total: 3, active: false }] }, false, 3],
  [withLeft({ 'premium-ad-credits': 2 }), false, 0],
  [ONE_PACKAGE, true, 0],
])('%j holds the car of the day: %s, with %i credits', (packageInfo, holds, credits) => {
  const { isProductActive, getProductCredits } = creditRules(packageInfo);
  expect([isProductActive('cotd-ad-credits'), getProductCredits('cotd-ad-credits')]).toEqual([
    holds,
    credits,
  ]);
});
