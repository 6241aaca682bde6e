/*
 * Checks the choice of body, box and button against a table of products, flows, flags and credits,
 * and the starting position of the switch. Each row builds an operation with a single listing,
 * runs sheetContent at a fixed price of 60, and compares the three parts joined into one string.
 */
import type { Listing, ProductsInfo } from '#/features/listings';
import type { OpsVasPayload } from '../opsDialogState';
import { isAutomatic, sheetContent } from './sheetContent';

/**
 * Only products_info matters to the code under test; the ids are there to satisfy the type.
 */
const car = (products_info?: ProductsInfo): Listing => ({ id: 'a', legacy_id: 1, products_info });

// The credits sit on the boundary: 60 just pays for 60, and 59 falls short. The rows with 0
// credits in a switch flow show that no shortage is reported there.
test.each<[OpsVasPayload['product'], 'buy' | 'switch', ProductsInfo | undefined, number, string]>([
  ['premium', 'buy', undefined, 60, 'quote switch apply_for'],
  ['premium', 'buy', { is_auto_premium: true }, 60, 'quote switch apply_for'],
  ['refresh', 'buy', undefined, 59, 'quote shortage'],
  ['cotd', 'buy', undefined, 60, 'quote common.continue'],
  ['cotd', 'buy', undefined, 0, 'quote shortage'],
  // Publishing again is no question about the renewal.
  ['renew', 'buy', { is_auto_renew: true }, 60, 'quote switch publish_for'],
  ['renew', 'buy', undefined, 59, 'quote shortage'],
  ['renew', 'switch', undefined, 60, 'quote schedule enable'],
  ['renew', 'switch', { is_auto_renew: true }, 0, 'disableQuestion disable'],
  ['refresh', 'switch', undefined, 0, 'quote schedule enable'],
  // Each product follows its own flag.
  ['featured', 'switch', { is_auto_premium: true }, 60, 'quote schedule enable'],
  ['premium', 'switch', { is_auto_feature: true }, 60, 'quote schedule enable'],
  ['featured', 'switch', { is_auto_feature: true }, 60, 'disableQuestion disable'],
])('%s, %s, %j, %i credits for a price of 60: %s', (product, kind, flags, totalCredits, expected) => {
  const operation = { product, listings: [car(flags)], isAutoFlow: kind === 'switch' };
  const { body, box, button } = sheetContent(operation, { requiredCredits: 60, totalCredits });
  // Parts that are undefined drop out before joining, so 'quote shortage' also proves that there
  // is no button, and 'disableQuestion disable' that there is no box.
  expect([body, box, button].filter(Boolean).join(' ')).toBe(expected);
});

test('the switch starts from the flag of one listing, and off for several', () => {
  const automatic = car({ is_auto_refresh: true });
  expect(isAutomatic({ product: 'refresh', listings: [automatic] })).toBe(true);
  // The same listing twice is enough, as more than one listing gives false whatever their flags
  // say.
  expect(isAutomatic({ product: 'refresh', listings: [automatic, automatic] })).toBe(false);
});
