/*
 * Tests the credit ledger on the sandbox's own sample accounts: that charges and refunds keep the
 * figures consistent, that spending is all or nothing, and how a month begins. The time is passed
 * in explicitly, so the results do not depend on the day of the run.
 */
import { makePeople } from '../world/people';
import type { PackageCredits } from '../world/types';
import { type Charge, creditsLeft, creditsOf, spendCredits } from './ledger';

const NOW = Date.parse('2026-03-18T09:00:00Z');

/**
 * Builds all people anew on each call, so credits spent in one test are not missing in the next.
 */
const accountOf = (email: string, now = NOW) =>
  makePeople(now).dealers.find(({ contact }) => contact.email === email)!;

test('one package: a charge and a refund move the balance and the product’s share alike', () => {
  const dealer = accountOf('rental@sandbox.example');
  // Checks on every reading that the shares of the products add up to the total used, both before
  // and after the charges.
  const figures = () => {
    const { used, products_breakdown } = creditsOf(dealer, NOW) as PackageCredits;
    expect(products_breakdown.reduce((sum, product) => sum + product.used, 0)).toBe(used);
    return { used, refresh: products_breakdown.find(one => one.product_slug === 'rental-refresh')!.used };
  };
  const before = figures();
  spendCredits(dealer, [{ product: 'refresh', credits: 40 }], NOW);
  spendCredits(dealer, [{ product: 'refresh', credits: 15, action: 'refunded' }], NOW);
  // 40 charged less 15 refunded leaves 25 more used, in the total and in the refresh share.
  expect(figures()).toEqual({ used: before.used + 25, refresh: before.refresh + 25 });
});

test.each<[email: string, product: Charge['product'], left: number]>([
  ['credits@sandbox.example', 'featured_ads', 2],
  ['credits@sandbox.example', 'cotd_ads', 2],
  ['credits@sandbox.example', 'refresh', 6],
])('%s: the last credits for %s can be spent, and one more refuses all', (email, product, left) => {
  const dealer = accountOf(email);
  const charges = (count: number) => Array.from({ length: count }, () => ({ product }));
  // The request for one too many comes first: with 2 left, 3 charges are refused and the balance
  // must still be 2. Only then are exactly 2 spent, which leaves 0.
  expect(spendCredits(dealer, charges(left + 1), NOW)).toBe(false);
  expect(creditsLeft(dealer, product, NOW)).toBe(left);
  expect(spendCredits(dealer, charges(left), NOW)).toBe(true);
  expect(creditsLeft(dealer, product, NOW)).toBe(0);
});

test('nobody starts a month overdrawn, which begins at midnight in the Emirates', () => {
  // Five seconds into March in the Emirates is still 28 February, 20:00:05, in UTC, so a month
  // counted in UTC would be the wrong one here.
  const first = Date.parse('2026-03-01T00:00:05+04:00');
  expect(creditsLeft(accountOf('credits@sandbox.example', first), 'refresh', first)).toBe(6);
  expect(creditsLeft(accountOf('dealer@sandbox.example', first), 'refresh', first)).toBeGreaterThan(0);
});
