import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Paging, pagingAtStart } from '@sellvane/platform/lists/paging';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { accountSwitched, loggedOut } from '#/core/state/session';
import { getFilterCount, initialFilters, type ListingFilters, transformToParams } from './filters';
import type { Listing, MissingListing } from './listing';
import { isMissing } from './listingsApi';
import { fetchListingDetailsData, listingsChanged } from './thunks';

export interface ListingState {
  allListings: Listing[];
  paging: Paging<string, string>;
  /** The address of the first page while nothing else has been asked for since: it is not asked for twice in a row. */
  currentUrl: string;
  filtersCount: number;
  currentListing: Listing | MissingListing | null;
  /** Raised by other screens: the detail page must reload. */
  isRefreshDetails: boolean;
  /** Raised by other screens: the list must reload. */
  isRefreshListingsPage: boolean;
  isLoadingDetails: boolean;
  detailsPageError: Error | null;
  /** The screen has not applied its parameters yet: nothing is asked for before. */
  filtersLoading: boolean;
  filters: ListingFilters;
  selectActive: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    listingState: ListingState;
  }
}

const initialState: ListingState = {
  allListings: [],
  paging: pagingAtStart,
  currentUrl: '',
  filtersCount: 0,
  currentListing: null,
  isRefreshDetails: false,
  isRefreshListingsPage: false,
  isLoadingDetails: false,
  detailsPageError: null,
  filtersLoading: true,
  filters: initialFilters,
  selectActive: false,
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
      // Outside of select mode no row shows that it is marked, and the next purchase would take it along.
      if (!payload) markAll(state, false);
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
        removeRow(state, listing.id);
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
        // A listing that was loaded again meanwhile has them already.
        if (newDays)
          listing.cotd_booked_slots = [...new Set([...(listing.cotd_booked_slots ?? []), ...newDays])];
      }
      state.paging.changedRows += 1;
    },
    /** What a paid product has made of these listings: of their rows, and of the open one whether it has a row or not. */
    patchListings(state, { payload }: PayloadAction<{ legacyIds: number[]; patch: Partial<Listing> }>) {
      const { products_info, ...fields } = payload.patch;
      for (const listing of [...state.allListings, openListing(state)]) {
        if (!listing || !payload.legacyIds.some(id => `${id}` === `${listing.legacy_id}`)) continue;
        Object.assign(listing, fields);
        if (products_info) listing.products_info = { ...listing.products_info, ...products_info };
      }
      countChanged(state, payload.legacyIds.length);
    },
    deselectOrSelectAll(state, { payload }: PayloadAction<'select' | 'deselect'>) {
      markAll(state, payload === 'select');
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
      .addCase(listingsChanged, (state, { payload: { rows, paging } }) => {
        const hasArrived = state.paging.isLoading && !paging.isLoading && !paging.failedPart;
        state.currentUrl = (hasArrived && paging.query) || '';
        state.allListings = rows;
        state.paging = paging;
      })
      .addCase(fetchListingDetailsData.pending, state => {
        state.isLoadingDetails = true;
      })
      .addCase(fetchListingDetailsData.fulfilled, (state, { payload, meta }) => {
        const row = state.allListings.find(({ id }) => id === meta.arg.id);
        if (isMissing(payload)) removeRow(state, meta.arg.id);
        else if (row) Object.assign(row, payload);
        state.isLoadingDetails = false;
        state.detailsPageError = null;
        state.currentListing = payload;
      })
      .addCase(fetchListingDetailsData.rejected, (state, { error }) => {
        if (isLate(error)) return;
        state.isLoadingDetails = false;
        state.detailsPageError = error;
      }),
});

/** Leaves alone what is so already: each row that is written to is drawn again. */
function markAll(state: ListingState, isSelected: boolean) {
  for (const listing of state.allListings)
    if (Boolean(listing.isSelected) !== isSelected) listing.isSelected = isSelected;
}

/**
 * Others follow in the place of listings that leave a filter, or that were updated last and so go to the end. Where all
 * stay, one tells a refresh under way that its answer is out of date.
 */
function countChanged({ paging, filters, filtersCount }: ListingState, count: number) {
  const mayLeave = filtersCount > 0 || filters.sortOption.key === 'updated_asc';
  paging.changedRows += mayLeave ? count : 1;
}

/** A listing is counted once, however often it is found to be gone. */
function removeRow(state: ListingState, id: string) {
  const left = state.allListings.filter(row => row.id !== id);
  if (left.length < state.allListings.length && state.paging.totalCount) state.paging.totalCount -= 1;
  state.allListings = left;
}

const openListing = ({ currentListing }: ListingState) =>
  currentListing && 'id' in currentListing ? currentListing : null;

export const {
  setSelectActive,
  setIsRefreshDetails,
  setIsRefreshListingPage,
  resetListingDetailsError,
  updateListing,
  updateListingSpecificProperties,
  patchListings,
  deselectOrSelectAll,
  setCurrentListing,
  resetListingsState,
  setSearchState,
  setNoFilters,
} = slice.actions;
export const listingState = slice.reducer;
