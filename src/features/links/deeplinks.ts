import { randomUUID } from 'expo-crypto';
import type { ListingScreenParams } from '#/core/vocabulary';

const SCHEME = 'ziredoded://';

/** Whether a link leads to a screen of this app. */
export const isDALink = (link: string) => link.includes(SCHEME);

/** Reads "ziredoded://screen/more?key=value". Values stay as they are written, without decoding. */
export function deeplinkparser(link: string) {
  const [place = '', query = ''] = link.replace(/.*:\/\//s, '').split('?');
  return {
    getScreenName: () => place.split('/')[0] ?? '',
    getQueryParam: (key: string) =>
      query
        .split('&')
        .find(piece => piece.includes(`${key}=`))
        ?.split('=')[1] ?? '',
  };
}

/** What a link may say, and what the listings' filter calls it. */
type FilterValues = ReadonlyMap<string, string>;

const unchanged = (...values: string[]): FilterValues => new Map(values.map(value => [value, value]));

const LISTING_TYPES = unchanged('all', 'is_standard', 'is_featured', 'is_premium');
const RATING_TYPES = unchanged('all', 'is_low_performing', 'is_average_performing', 'is_high_performing');
const STATUS_TYPES = new Map([...unchanged('all', 'rejected'), ['active', 'live']]);
const AUTO_RENEW_TYPES = unchanged('all', 'on', 'off');
const EXPIRY_IN_DAYS_TYPES = unchanged('all', '1', '3', '7');

const FILTERS = [
  ['listing_type', 'selectedListingType', LISTING_TYPES],
  ['rating_type', 'selectedRatingType', RATING_TYPES],
  ['status_type', 'selectedStatus', STATUS_TYPES],
  ['is_auto_renew_enabled', 'selectedExpiryStatus', AUTO_RENEW_TYPES],
  ['expiry_in_days', 'selectedExpiryIn', EXPIRY_IN_DAYS_TYPES],
] as const;

/** The filters that a link asks for. Its `notificationId` is new each time: the same link twice loads the list twice. */
export function getListingsParams(defaults: ListingScreenParams, link: string): ListingScreenParams {
  const { getQueryParam } = deeplinkparser(link);
  const params = { ...defaults, notificationId: randomUUID() };
  for (const [key, field, values] of FILTERS) {
    const value = values.get(getQueryParam(key));
    if (value) params[field] = { key: value, text: value };
  }
  return params;
}

/** The listing's page checks the id before it asks for anything. */
export function getListingDetailsParams(link: string) {
  const listing_uuid = deeplinkparser(link).getQueryParam('listing_uuid');
  return listing_uuid ? { listing_uuid } : {};
}
