/*
 * Checks which entries the menu gets and which of them are enabled. Each row lays a few fields
 * over a listing and an account that allow everything, so a difference in the expected text comes
 * from those fields. Joined into one string, the entries are checked for presence, state and order
 * at once.
 */
import type { Listing } from '#/features/listings';
import { menuEntries } from './menuEntries';

/**
 * Live and open to every product, so that a row names only what it takes away.
 */
const listing: Listing = {
  id: 'a',
  legacy_id: 1,
  status: 'live',
  can_premium: true,
  can_feature: true,
  can_refresh: true,
  is_cotd_eligible: true,
  can_be_cotd: true,
};
const rights = { mayApply: true, mayPause: true, mayDelete: true, maySeeLeads: true, mayWrite: true };
const owner = { rights, packageInfo: { migrated_to_onepackage: true }, isRental: false };
/**
 * Takes the place of the owner's whole packageInfo, so migrated_to_onepackage goes too: the cotd
 * entry disappears, and refresh is the one product left enabled.
 */
const dailyOnly = { credits: [{ slug: 'daily-credits', total: 1, used: 0, active: true }] };

// What is disabled stands in brackets.
test.each<[string, Partial<Listing>, Partial<Parameters<typeof menuEntries>[1]>, string]>([
  [
    'no day is free',
    { can_be_cotd: false },
    {},
    '(cotd) premium featured refresh leads deactivate edit delete',
  ],
  [
    'paused',
    { status: 'paused' },
    {},
    '(cotd) (premium) (featured) (refresh) (leads) activate (edit) delete',
  ],
  [
    'rejected',
    { status: 'rejected' },
    {},
    '(cotd) (premium) (featured) (refresh) leads (deactivate) edit delete',
  ],
  [
    'archived',
    { status: 'archived' },
    {},
    '(cotd) (premium) (featured) (refresh) (leads) (deactivate) (edit) (delete)',
  ],
  ['for rent', {}, { isRental: true }, 'premium featured refresh edit delete'],
  [
    'daily credits only',
    {},
    { packageInfo: dailyOnly },
    '(premium) (featured) refresh leads deactivate edit delete',
  ],
  [
    'credits, but no rights',
    {},
    {
      packageInfo: dailyOnly,
      rights: { mayApply: false, mayPause: false, mayDelete: false, maySeeLeads: false, mayWrite: false },
    },
    '(premium) (featured) (refresh) (leads) (deactivate) (edit) (delete)',
  ],
])('%s', (_, fields, account, expected) => {
  // The spread is shallow: a row that gives rights has to give all five, as nothing of the owner's
  // remains.
  const entries = menuEntries({ ...listing, ...fields }, { ...owner, ...account });
  expect(entries.map(({ action, isEnabled }) => (isEnabled ? action : `(${action})`)).join(' ')).toBe(
    expected,
  );
});
