/*
 * Pins down how credits become figures: the breakdown by product, the balance and the visible
 * buckets. The breakdown's table gives what is sent and what is shown as pairs of slug and used
 * credits, so the order of rows is tested along with the sums.
 */
import type { AgentAccountType } from '#/core/vocabulary';
import { balanceOf, calculateCreditsBreakdown, visibleBuckets } from './figures';

/**
 * A pair without its second part stands for a product sent without a figure.
 */
type Used = [slug: string, used?: number][];

const [RENEW, RAISE, COTD, PREMIUM, SPINS] = [
  'renew',
  'price-increase',
  'cotd_ads',
  'premium_ads',
  'view360',
].map(name => `onepackage-${name}`) as [string, string, string, string, string];

// prettier-ignore
test.each<[string, AgentAccountType, Used, Used]>([
  ['price increases alone read as renewals', 'sales', [[RAISE, 40]], [[RENEW, 40]]],
  ['they add to the renewals', 'sales', [[RENEW, 100], [COTD, 10], [RAISE, 40]], [[COTD, 10], [RENEW, 140]]],
  ['also when figures come as texts', 'sales', [[RENEW, '100' as never], [RAISE, '40' as never]], [[RENEW, 140]]],
  ['to a rental agent’s own', 'rental', [['rental-renew', 100], [COTD, 10], [RAISE, 40]], [['rental-renew', 140], [COTD, 10]]],
  ['figures that are missing count nothing', 'sales', [[RENEW], [RAISE]], [[RENEW, 0]]],
  ['what the order does not name comes first', 'sales', [[PREMIUM, 20], [SPINS, 5]], [[SPINS, 5], [PREMIUM, 20]]],
  ['the later of two takes the earlier’s place', 'sales', [['a', 1], ['b', 2], ['a', 3]], [['a', 3], ['b', 2]]],
])('breakdown: %s', (_, agentType, sent, shown) => {
  // Frozen entries make a calculation that writes into its input fail, since the credits come from
  // shared session data.
  const products_breakdown = sent.map(([product_slug, used]) => Object.freeze({ product_slug, used }));
  const { usedCreditBreakdown } = calculateCreditsBreakdown({ products_breakdown }, agentType);
  // Back to pairs, so that a difference in order fails as well as one in amount.
  expect(usedCreditBreakdown.map(({ product_slug, used }) => [product_slug, used])).toEqual(shown);
});

// The three arguments are undefined, an empty object and an empty array: no credits, and both
// forms of credits with nothing in them.
test.each([[undefined], [{}], [[]]])('with %j as its credits an account has nothing', credits => {
  expect(balanceOf(credits)).toEqual({ total: 0, used: 0, available: 0 });
  expect(calculateCreditsBreakdown(credits, 'sales').isEmptyBreakdown).toBe(true);
  expect(visibleBuckets(credits)).toEqual([]);
});

// Of the four, premium-ad is inactive and drops out. Daily is not in the order and comes first,
// then cotd-ad before monthly, although monthly was sent first.
test('the active buckets are shown, unknown ones first', () => {
  const buckets = ['monthly', 'daily', 'premium-ad', 'cotd-ad'].map(name => ({
    slug: `${name}-credits`,
    active: name !== 'premium-ad',
  }));
  expect(visibleBuckets(buckets).map(({ slug }) => slug)).toEqual([
    'daily-credits',
    'cotd-ad-credits',
    'monthly-credits',
  ]);
});
