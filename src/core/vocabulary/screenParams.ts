import { translate } from '#/core/texts';

/** An entry of a picker. */
export interface OptionItem {
  text: string;
  key: string;
}

export interface ListingScreenParams {
  selectedMakes: OptionItem[];
  selectedModels: OptionItem[];
  selectedListingType: OptionItem;
  selectedRatingType: OptionItem;
  selectedStatus: OptionItem;
  selectedExpiryStatus: OptionItem;
  selectedExpiryIn: OptionItem;
  sortOption: OptionItem;
  /** Takes the place of what is searched for, which stays without it. */
  searchText?: string;
  notificationId?: string;
  listingsUpdated?: boolean;
  listingUuid?: string;
}

export interface LeadsScreenParams {
  selectedMakes: OptionItem[];
  selectedModels: OptionItem[];
  selectedLeadType: OptionItem;
  selectedStatus: OptionItem;
  /** As for the listings. */
  searchText?: string;
  notificationId: string;
  userIds: string[];
  listingIds: string[];
}

const all = (): OptionItem => ({ text: translate('all'), key: 'all' });

/** The listings screen without any filter or search, for whoever comes from elsewhere to see something. A fresh record each time: the screen may change it. */
export const DefaultListingScreenParams = (): ListingScreenParams => ({
  selectedMakes: [],
  selectedModels: [],
  selectedListingType: all(),
  selectedRatingType: all(),
  selectedStatus: all(),
  selectedExpiryStatus: all(),
  selectedExpiryIn: all(),
  sortOption: { text: translate('newest_to_oldest'), key: 'updated_desc' },
  searchText: '',
});

/** The leads screen without any filter or search. A fresh record each time: the screen may change it. */
export const DefaultLeadsScreenParams = (): LeadsScreenParams => ({
  selectedMakes: [],
  selectedModels: [],
  selectedLeadType: all(),
  selectedStatus: all(),
  searchText: '',
  notificationId: 'eefxf6vuyp4n39iv88',
  userIds: [],
  listingIds: [],
});
