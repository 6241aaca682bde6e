import { randomUUID } from 'expo-crypto';
import { LISTING_API_URL_V2, LISTING_API_URL_V3 } from '#/core/addresses';
import { useListingV2 as isListingV3On } from '#/core/remoteConfig';
import { DefaultListingScreenParams, type ListingScreenParams, type OptionItem } from '#/core/vocabulary';

export const PAGE_SIZE = 10;

export interface ListingFilters {
  makes: OptionItem[];
  models: OptionItem[];
  /** A new value makes the list ask for its first page again, and begin at its top. */
  notificationId: string;
  searchText: string;
  sortOption: OptionItem;
  listingType: OptionItem;
  status: OptionItem;
  /** Whether the listing renews itself. */
  expiryStatus: OptionItem;
  ratingType: OptionItem;
  /** Days until the listing expires. */
  expiryIn: OptionItem;
}

const ALL: OptionItem = { text: 'all', key: 'all' };

export const initialFilters: ListingFilters = {
  makes: [],
  models: [],
  notificationId: '',
  searchText: '',
  sortOption: { text: 'newest_to_oldest', key: 'updated_desc' },
  listingType: ALL,
  status: ALL,
  expiryStatus: ALL,
  ratingType: ALL,
  expiryIn: ALL,
};

type FilterParams = Omit<
  ListingScreenParams,
  'searchText' | 'notificationId' | 'listingsUpdated' | 'listingUuid'
>;

/** The whole list from its top, wherever it was left. */
export const listingsFromTop = (): ListingScreenParams => ({
  ...DefaultListingScreenParams(),
  notificationId: randomUUID(),
});

/** The filters as the listings route takes them. */
export const transformToParams = (filters: ListingFilters): FilterParams => ({
  selectedMakes: filters.makes,
  selectedModels: filters.models,
  selectedListingType: filters.listingType,
  selectedRatingType: filters.ratingType,
  selectedStatus: filters.status,
  selectedExpiryStatus: filters.expiryStatus,
  selectedExpiryIn: filters.expiryIn,
  sortOption: filters.sortOption,
});

const isChosen = (option: OptionItem | undefined): option is OptionItem =>
  Boolean(option && option.key !== 'all');

/** How many filters are in force. A list counts once, the sort never. */
export function getFilterCount(params: Partial<FilterParams>) {
  const { selectedModels = [], selectedMakes = [] } = params;
  const choices = [
    params.selectedListingType,
    params.selectedRatingType,
    params.selectedStatus,
    params.selectedExpiryStatus,
    params.selectedExpiryIn,
  ];
  return (
    Number(selectedModels.length > 0) + Number(selectedMakes.length > 0) + choices.filter(isChosen).length
  );
}

/** Links from outside name makes and models by a text of keys with commas between. */
type Chosen = OptionItem[] | string;

type QueryFilters = Omit<ListingFilters, 'notificationId' | 'makes' | 'models'> & {
  makes: Chosen;
  models: Chosen;
};

/** Encoded, because links from outside may bring any key. */
const item = (name: string, value: string | number) =>
  `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;

const itemsOf = (name: string, chosen: Chosen) =>
  (typeof chosen === 'string' ? chosen.split(',') : chosen.map(({ key }) => key)).map(key => item(name, key));

function queryOf(filters: QueryFilters) {
  const { searchText, sortOption, makes, models, listingType, ratingType, status, expiryStatus, expiryIn } =
    filters;
  // A model names its make: sending both would widen the search again.
  const cars = models.length ? itemsOf('model', models) : makes.length ? itemsOf('make', makes) : [];
  return [
    searchText && item('search_string', searchText),
    item('limit', PAGE_SIZE),
    sortOption && item('sort_by', sortOption.key),
    ...cars,
    isChosen(listingType) && item(listingType.key, 1),
    isChosen(ratingType) && item('rating', ratingType.key),
    isChosen(status) && item('status', status.key),
    isChosen(expiryStatus) && item('is_auto_renew_enabled', expiryStatus.key === 'on' ? 1 : 0),
    isChosen(expiryIn) && item('expiry_in_days', expiryIn.key),
  ]
    .filter(Boolean)
    .join('&');
}

/** The path of all listings. */
export const getAllListingsURL = () => (isListingV3On() ? LISTING_API_URL_V3 : LISTING_API_URL_V2);

/** The path of the first page of the listings that match. */
export const getListingsURL = (filters: QueryFilters) => `${getAllListingsURL()}?${queryOf(filters)}`;
