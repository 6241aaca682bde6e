import { createSlice, isAnyOf, original, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';
import { accountSwitched, loggedOut } from '#/core/state/session';
import { getFilterCount, initialFilters, transformToParams, type ListingFilters } from './filters';
import type { Listing, ListingsPage, MissingListing } from './listing';
import {
  fetchListingDetailsData,
  fetchListingsData,
  fetchMoreListingsData,
  fetchRefreshListingsData,
} from './thunks';

export interface ListingState {
  allListings: Listing[];
  isLoading: boolean;
  isLoadingMore: boolean;
  filtersCount: number;
  totalCount: number | undefined;
  nextUrl: string;
  /** The first page that was loaded last: the same one is not asked for twice in a row. */
  currentUrl: string;
  error: SerializedError | null;
  /** What is missing on the screen since the last request failed: the list that was asked for, or more of it. */
  failedPart: 'list' | 'more' | null;
  currentListing: Listing | MissingListing | null;
  /** Raised by other screens: the detail page must reload. */
  isRefreshDetails: boolean;
  /** Raised by other screens: the list must reload. */
  isRefreshListingsPage: boolean;
  isLoadingDetails: boolean;
  detailsPageError: SerializedError | null;
  /** The screen has not applied its parameters yet: nothing is asked for before. */
  filtersLoading: boolean;
  filters: ListingFilters;
  selectActive: boolean;
  /** Rows that the loaded pages brought. Deleting one leaves it as it is, so it still tells whether the last page was a full one. */
  receivedCount: number;
}

declare module '#/core/state/hooks' {
  interface RootState {
    listingState: ListingState;
  }
}

const initialState: ListingState = {
  allListings: [],
  isLoading: true,
  isLoadingMore: false,
  filtersCount: 0,
  totalCount: 0,
  nextUrl: '',
  currentUrl: '',
  error: null,
  failedPart: null,
  currentListing: null,
  isRefreshDetails: false,
  isRefreshListingsPage: false,
  isLoadingDetails: false,
  detailsPageError: null,
  filtersLoading: true,
  filters: initialFilters,
  selectActive: false,
  receivedCount: 0,
};

type ListingChange =
  | { operation: 'updated' | 'selection'; listing: Partial<Listing>; index?: number }
  | { operation: 'deleted'; listing: Pick<Listing, 'id'>; index?: number };

const slice = createSlice({
  name: 'listing',
  initialState,
  reducers: {
    setSelectActive(state, { payload }: PayloadAction<boolean>) {
      state.selectActive = payload;
    },
    setIsRefreshDetails(state, { payload }: PayloadAction<boolean>) {
      state.isRefreshDetails = payload;
    },
    setIsRefreshListingPage(state, { payload }: PayloadAction<boolean>) {
      state.isRefreshListingsPage = payload;
    },
    resetListingDetailsError(state) {
      state.detailsPageError = null;
    },
    updateListing(state, { payload: { operation, listing, index } }: PayloadAction<ListingChange>) {
      if (operation === 'deleted') {
        state.allListings = state.allListings.filter(({ id }) => id !== listing.id);
        if (state.totalCount) state.totalCount -= 1;
        return;
      }
      const row =
        index === undefined
          ? state.allListings.find(({ id }) => id === listing.id)
          : state.allListings[index];
      if (row) Object.assign(row, listing);
      const current = openListing(state);
      if (current && current.id === listing.id) Object.assign(current, listing);
    },
    updateListingSpecificProperties(
      state,
      {
        payload: { listing_id, properties },
      }: PayloadAction<{ listing_id: string; properties: Partial<Listing> }>,
    ) {
      const { cotd_booked_slots: newDays, ...others } = properties;
      for (const listing of [state.allListings.find(({ id }) => id === listing_id), openListing(state)]) {
        if (listing?.id !== listing_id) continue;
        Object.assign(listing, others);
        if (newDays) listing.cotd_booked_slots = [...(listing.cotd_booked_slots ?? []), ...newDays];
      }
    },
    deselectOrSelectAll(state, { payload }: PayloadAction<'select' | 'deselect'>) {
      for (const listing of state.allListings) listing.isSelected = payload === 'select';
    },
    setListings(state, { payload }: PayloadAction<Listing[]>) {
      state.allListings = payload;
    },
    setCurrentListing(state, { payload }: PayloadAction<Listing | null>) {
      state.currentListing = payload;
    },
    resetListingsState: () => initialState,
    setSearchState(state, { payload }: PayloadAction<ListingFilters>) {
      state.filters = payload;
      state.filtersCount = getFilterCount(transformToParams(payload));
      state.filtersLoading = false;
    },
    setNoFilters(state) {
      state.filtersLoading = false;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(loggedOut, () => initialState)
      .addCase(accountSwitched, () => initialState)
      .addCase(fetchMoreListingsData.pending, state => {
        state.isLoadingMore = true;
        if (state.failedPart === 'more') state.failedPart = null;
      })
      .addCase(fetchMoreListingsData.fulfilled, (state, { payload }) => {
        state.isLoadingMore = false;
        state.currentUrl = '';
        state.error = null;
        if (!state.allListings.length) return;
        // Ads that were refreshed meanwhile have moved to the top and push loaded ones onto the next page.
        const loaded = new Set(original(state)!.allListings.map(({ id }) => id));
        state.allListings.push(...payload.listings.filter(({ id }) => !loaded.has(id)));
        state.receivedCount += payload.listings.length;
        takePosition(state, payload);
      })
      .addCase(fetchMoreListingsData.rejected, (state, { error, payload, meta }) => {
        if (payload === 'outdated') return;
        state.isLoadingMore = false;
        state.error = error;
        if (!meta.rejectedWithValue) state.failedPart = 'more';
      })
      .addCase(fetchListingDetailsData.pending, state => {
        state.isLoadingDetails = true;
      })
      .addCase(fetchListingDetailsData.fulfilled, (state, { payload }) => {
        state.isLoadingDetails = false;
        state.detailsPageError = null;
        state.currentListing = payload;
      })
      .addCase(fetchListingDetailsData.rejected, (state, { error, payload }) => {
        if (payload === 'outdated') return;
        state.isLoadingDetails = false;
        state.detailsPageError = error;
      })
      .addMatcher(isAnyOf(fetchListingsData.pending, fetchRefreshListingsData.pending), state => {
        state.isLoading = true;
        state.failedPart = null;
        // Nobody waits for a next page of the former list.
        state.isLoadingMore = false;
      })
      .addMatcher(
        isAnyOf(fetchListingsData.fulfilled, fetchRefreshListingsData.fulfilled),
        (state, action) => {
          state.isLoading = false;
          state.error = null;
          state.currentUrl = fetchListingsData.fulfilled.match(action) ? action.meta.arg.url : '';
          state.allListings = action.payload.listings;
          state.receivedCount = action.payload.listings.length;
          takePosition(state, action.payload);
        },
      )
      .addMatcher(
        isAnyOf(fetchListingsData.rejected, fetchRefreshListingsData.rejected),
        // What was loaded stays: a failure is no reason to take the dealer's cars off the screen.
        (state, { error, payload, meta }) => {
          if (payload === 'outdated') return;
          state.isLoading = false;
          state.error = error;
          if (!meta.rejectedWithValue) state.failedPart = 'list';
        },
      ),
});

const openListing = ({ currentListing }: ListingState) =>
  currentListing && 'id' in currentListing ? currentListing : null;

function takePosition(state: ListingState, { _meta: { next, total_count } = {} }: ListingsPage) {
  state.nextUrl = next ?? '';
  // A list that a quick filter narrows keeps the count of the whole until its last page.
  if (!next?.includes('&rating=')) state.totalCount = total_count;
}

export const {
  setSelectActive,
  setIsRefreshDetails,
  setIsRefreshListingPage,
  resetListingDetailsError,
  updateListing,
  updateListingSpecificProperties,
  deselectOrSelectAll,
  setListings,
  setCurrentListing,
  resetListingsState,
  setSearchState,
  setNoFilters,
} = slice.actions;
export const listingState = slice.reducer;
