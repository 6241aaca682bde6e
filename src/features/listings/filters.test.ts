/*
 * Checks the address and the count that come from chosen filters, and the lookup of options by
 * key. addressOf lays a few choices over initialFilters, so a query holds the default limit and
 * sort unless a case changes them. The tests share mockFlags, and one of them changes it, so their
 * order matters.
 */
import { AGENT_ACCOUNT_TYPE, DefaultListingScreenParams } from '#/core/vocabulary';
import {
  getExpiryStatusFilters,
  matchValueToListingTypeObject,
  matchValueToSortObject,
} from './filterOptions';
import { getFilterCount, getListingsURL, initialFilters, transformToParams } from './filters';

const mockFlags = { da_use_listing_v2: 'false' };
// Jest lifts this call above the imports and lets its factory use an outer variable only if the
// name begins with mock. The flag is read at each call, so a later change takes effect.
jest.mock('#/core/services/remoteConfig', () => ({
  readRemoteValue: (key: keyof typeof mockFlags) => mockFlags[key],
}));

const option = (key: string) => ({ key, text: key });
const addressOf = (filters: object) => getListingsURL({ ...initialFilters, ...filters });

// The queries are compared whole, so the order of parameters counts too. Chosen models displace
// the makes, the text 12,9 becomes one make parameter per key, and off becomes 0. A key holding &
// or = is encoded and stays a single value.
test.each([
  ['nothing chosen', {}, 'limit=10&sort_by=updated_desc'],
  [
    'a search text',
    { searchText: 'رنج 4x4 & more' },
    'search_string=%D8%B1%D9%86%D8%AC%204x4%20%26%20more&limit=10&sort_by=updated_desc',
  ],
  [
    'models in place of their makes',
    { makes: [option('12'), option('9')], models: [option('341')] },
    'limit=10&sort_by=updated_desc&model=341',
  ],
  ['makes as a link names them', { makes: '12,9' }, 'limit=10&sort_by=updated_desc&make=12&make=9'],
  [
    'every single choice',
    {
      sortOption: option('price_asc'),
      listingType: option('is_cotd'),
      ratingType: option('is_low_performing'),
      status: option('paused'),
      expiryStatus: option('off'),
      expiryIn: option('3'),
    },
    'limit=10&sort_by=price_asc&is_cotd=1&rating=is_low_performing&status=paused&is_auto_renew_enabled=0&expiry_in_days=3',
  ],
  [
    'a key that would add a parameter',
    { status: option('live&limit=9') },
    'limit=10&sort_by=updated_desc&status=live%26limit%3D9',
  ],
])('the address with %s', (_, filters, query) => {
  expect(addressOf(filters)).toBe(`/dealer/v2/listing/?${query}`);
});

test('the flag chooses the newer address', () => {
  // Stays set for the tests that follow, so the table with v2 addresses has to run before this.
  mockFlags.da_use_listing_v2 = 'true';
  expect(addressOf({})).toMatch(/^\/dealer\/v3\/listing\/\?/);
});

test('counts a list of makes once and the sort never', () => {
  const filters = {
    ...initialFilters,
    sortOption: option('price_asc'),
    makes: [option('1'), option('2'), option('3')],
    models: [option('4'), option('5')],
    ratingType: option('is_low_performing'),
  };
  // Makes, models and rating count one each, which gives 3 although five cars are chosen. The
  // changed sort adds nothing.
  expect(getFilterCount(transformToParams(filters))).toBe(3);
  expect(getFilterCount(DefaultListingScreenParams())).toBe(0);
});

test('finds an option by its key, where the account has it', () => {
  expect(matchValueToSortObject('price_desc')?.text).toBe('Highest to lowest (Price)');
  expect(matchValueToSortObject('mileage')).toBeUndefined();
  expect(matchValueToListingTypeObject('is_cotd', AGENT_ACCOUNT_TYPE.SALES)).toBeDefined();
  expect(matchValueToListingTypeObject('is_cotd', AGENT_ACCOUNT_TYPE.RENTAL)).toBeUndefined();
  expect(getExpiryStatusFilters().map(({ text, testID }) => [text, testID])).toEqual([
    ['All', 'status-all'],
    ['1 days', 'expiry-1-day'],
    ['3 days', 'expiry-3-day'],
    ['7 days', 'expiry-7-day'],
  ]);
});
