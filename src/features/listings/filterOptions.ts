/*
 * Builds the choices that the listing filters offer and finds one again by its key. The tables
 * hold text keys, and rows wraps them in a function, so translate runs at each call and not when
 * the module loads. The option keys matter outside as well: filters.ts builds the query of the
 * listings address from them, where all stands for no filter. Each lookup searches a newly built
 * list and gives undefined for a key that is not in it.
 */
import type { FilterOption } from '#/components/NBAFilters';
import { dayCount, type TextKey, translate } from '#/core/texts';
import { AGENT_ACCOUNT_TYPE, type AgentAccountType, type OptionItem } from '#/core/vocabulary';

export interface RatingOption extends FilterOption {
  id: number;
}

type Row = [key: string, text: TextKey, testID: string];

const rows =
  (...table: Row[]) =>
  (): FilterOption[] =>
    table.map(([key, text, testID]) => ({ key, text: translate(text), testID }));

/** The first row is the default. */
export const getSortItems = (): OptionItem[] => [
  { key: 'updated_desc', text: translate('newest_to_oldest') },
  { key: 'updated_asc', text: translate('oldest_to_newest') },
  { key: 'price_desc', text: translate('highest_to_lowest') },
  { key: 'price_asc', text: translate('lowest_to_highest') },
];

const ratingTypes = rows(
  ['all', 'all', 'rating-type-all-btn'],
  ['is_high_performing', 'high_performing', 'rating-type-high-btn'],
  ['is_average_performing', 'average', 'rating-type-average-btn'],
  ['is_low_performing', 'needs_attention', 'rating-type-low-btn'],
);

/**
 * The ids count from 1 in the order of the rows, so all has 1 and is_low_performing has 4. Moving
 * a row changes them.
 */
export const getRatingTypes = (): RatingOption[] =>
  ratingTypes().map((option, index) => ({ id: index + 1, ...option }));

/**
 * Here the key becomes the name of a query parameter: is_premium is sent as is_premium=1.
 */
const listingTypes = rows(
  ['all', 'all', 'listing-type-all'],
  ['is_cotd', 'cotd', 'listing-type-cotd'],
  ['is_premium', 'premium', 'listing-type-premium'],
  ['is_featured', 'featured', 'listing-type-featured'],
  ['is_standard', 'standard', 'listing-type-standard'],
);

/** Cars for rent cannot be the car of the day. */
export const getListingTypeFilters = (agentType: AgentAccountType) =>
  listingTypes().filter(({ key }) => agentType !== AGENT_ACCOUNT_TYPE.RENTAL || key !== 'is_cotd');

export const getStatusFilters = rows(
  ['all', 'all', 'status-all'],
  ['live', 'active', 'status-active'],
  ['paused', 'inactive', 'status-inactive'],
  ['rejected', 'rejected', 'status-rejected'],
);

/**
 * In the query on becomes 1 and off becomes 0.
 */
export const getOpsStatusFilters = rows(
  ['all', 'all', 'status-all'],
  ['on', 'expiry_days_on', 'status-auto-renew-enable'],
  ['off', 'expiry_days_off', 'status-auto-renew-disable'],
);

/**
 * The days turn into text, because lookups compare keys strictly: 3 is found as '3'.
 */
export const getExpiryStatusFilters = (): FilterOption[] => [
  { key: 'all', text: translate('all'), testID: 'status-all' },
  ...[1, 3, 7].map(days => ({
    key: `${days}`,
    text: dayCount(days),
    testID: `expiry-${days}-day`,
  })),
];

const withKey = <Option extends OptionItem>(options: Option[], key: string) =>
  options.find(option => option.key === key);

export const matchValueToSortObject = (key: string) => withKey(getSortItems(), key);
export const matchValueToRatingTypeObject = (key: string) => withKey(getRatingTypes(), key);
/**
 * Needs the account type, since is_cotd is found for a sales account and undefined for a rental
 * one.
 */
export const matchValueToListingTypeObject = (key: string, agentType: AgentAccountType) =>
  withKey(getListingTypeFilters(agentType), key);
export const matchValueToStatusObject = (key: string) => withKey(getStatusFilters(), key);
/**
 * Looks among on and off, the choices of renewal. The days until expiry are found by the next
 * function.
 */
export const matchValueToExpiryStatusObject = (key: string) => withKey(getOpsStatusFilters(), key);
export const matchValueToExpiryInObject = (key: string) => withKey(getExpiryStatusFilters(), key);
