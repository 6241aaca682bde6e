import { initialFilters } from '#/features/listings';
import { emptyListTexts } from './emptyListTexts';
import { generateListingLayout, getScaledListingHeight } from './rowHeights';

test.each<[Parameters<typeof getScaledListingHeight>, number]>([
  [[true, 1], 166],
  [[true, 1.21], 176],
  [[true, 0.85], 147],
  [[true, 0.9], 152],
  [[true, 2, true], 135],
  [[false, 1.2], 146],
  [[false, 0.85, true], 126],
  [[false, 0.8], 130],
  [[false, 0.79], 133],
])('a row of %j is %i high', (account, height) => {
  expect(getScaledListingHeight(...account)).toBe(height);
});

test.each([
  [126, 15],
  [127, 40],
  [145, 45],
  [156, 52],
  [160, 64],
  [163, 75],
])('the check box of a row of %i stands %i above its edge', (height, offset) => {
  expect(generateListingLayout(height)).toBe(offset);
});

const option = (key: string) => ({ key, text: key });
const low = { ratingType: option('is_low_performing') };
const nissan = { makes: [option('9')] };

test.each([
  [{ ...low, ...nissan, searchText: 'kia' }, 'no_listings_search_text_body'],
  [{ ...low, ...nissan }, 'no_listings_low_performing_body'],
  [{ ...nissan, status: option('rejected') }, 'no_listings_filter_body'],
  [{ listingType: option('is_premium') }, 'no_listings_filter_body'],
  [{ status: option('rejected') }, 'no_rejected_listings_body'],
  [{ status: option('paused') }, 'no_listings_body'],
])('an empty list is explained by the first filter that can be: %j', (filters, message) => {
  expect(emptyListTexts({ ...initialFilters, ...filters })[1]).toBe(message);
});
