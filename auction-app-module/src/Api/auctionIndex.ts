/*
 * Fetches a page of auctions, turning the user's groups and the chosen filters into one query
 * string. Each filter gives key and value pairs, either from the records chosen in it or from the
 * two ends of its range. Pairs that lack a key or a value are dropped before joining.
 */
import { wholeNumber } from '@sellvane/platform/readers';
import { ENDING_SOON, MAKE, MODEL, RECENTLY_ADDED, VARIANT } from '../Constants/Constants';
import { readAuction } from '../Records/Auction';
import type { FilterField } from '../Records/FilterField';
import type { AuctionUser } from '../State/AuctionStore';
import { at, field, getPage } from './callBackOffice';

type Filters = Record<string, FilterField>;

/** The auctions of the user's groups, searched by the back office. */
export function getOfferListingsNewApi(user: Pick<AuctionUser, 'groups'>, page?: number, filters?: Filters) {
  // Groups 3 and 5 add `&f[groups.id][]=3&f[groups.id][]=5`. Sorting by end time is asked for only
  // when filters are given, even if these are empty.
  const query = [
    page ? `page=${page}` : '',
    filters ? `&${getFilterValues(filters)}sort[end_time]=asc` : '',
    ...(user.groups ?? []).map(({ id }) => `&f[groups.id][]=${id}`),
  ];
  return getPage(at`api/auction/auctions/app_index?` + query.join(''), 'auctions', readAuction, page);
}

/**
 * Every pair ends in `&`, so the sort order can follow directly.
 */
const getFilterValues = (filters: Filters) =>
  Object.values(filters)
    .flatMap(filter =>
      Object.keys(filter.selectedValue ?? {}).length ? chosenPairs(filter) : rangePairs(filter),
    )
    .map(([key, value]) => (key && value !== undefined ? `${key}=${value}&` : ''))
    .join('');

const idOf = field('id', wholeNumber);

function chosenPairs({ selectedValue, filterKey }: FilterField) {
  const keyOf = (name: string) =>
    Array.isArray(filterKey) ? filterKey[[MAKE, MODEL, VARIANT].indexOf(name)] : filterKey;
  // The choice may itself be a record with an id, or hold records by name; both are tried. With a
  // list of keys, the empty name finds none and its pair falls away.
  return [['', selectedValue] as const, ...Object.entries(selectedValue ?? {})].map(([name, chosen]) => [
    keyOf(name),
    idOf(chosen),
  ]);
}

function rangePairs({ key, values, starting, ending, filterKeyGte, filterKeyLte }: FilterField) {
  if (!values) return [];
  const [lower, upper] = values;
  // A range left at its limits filters nothing. With limits 0 and 100, [10, 100] sends both ends.
  if (lower === starting && upper === ending) return [];
  // A crossed range is ignored, except for these two filters, where the first value may be the
  // greater.
  if (lower > upper && key !== RECENTLY_ADDED && key !== ENDING_SOON) return [];
  return [
    [filterKeyGte, lower],
    [filterKeyLte, upper],
  ];
}
