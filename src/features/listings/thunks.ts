import type { Dispatch } from '@reduxjs/toolkit';
import { createPagedList } from '@sellvane/platform/lists/createPagedList';
import type { Paging } from '@sellvane/platform/lists/paging';
import { LISTING_API_URL_V2 } from '#/core/addresses';
import { createNewestThunk } from '#/core/state/createRequestThunk';
import type { Listing } from './listing';
import { fetchListingsDetails, fetchListingsPage } from './listingsApi';

interface State {
  listingState: { allListings: Listing[]; paging: Paging<string, string>; currentUrl: string };
}

/** Its query is the address of the first page. */
const list = createPagedList({
  name: LISTING_API_URL_V2,
  select: ({ listingState }: State) => ({ rows: listingState.allListings, paging: listingState.paging }),
  fetchPage: fetchListingsPage,
  keyOf: ({ id }) => id,
});

export const {
  changed: listingsChanged,
  refresh: fetchRefreshListingsData,
  renew: renewListingsData,
  loadMore: fetchMoreListingsData,
  stopRefresh: stopRefreshingListings,
} = list;

/** The first page at this address. One that is on show already is asked for again only when there is news of it. */
export const fetchListingsData =
  (url: string, hasNews = false) =>
  async (dispatch: Dispatch, getState: () => State) => {
    if (hasNews || url !== getState().listingState.currentUrl) await list.load(url)(dispatch, getState);
  };

export const fetchListingDetailsData = createNewestThunk(
  `${LISTING_API_URL_V2}/fetchListingDetailsData`,
  ({ id }: { id: string }, signal) => fetchListingsDetails(id, signal),
);
