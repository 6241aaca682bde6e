import { createAsyncThunk } from '@reduxjs/toolkit';
import { LISTING_API_URL_V2 } from '#/core/addresses';
import { startRequest } from '#/core/client';
import { getListingsURL, type ListingFilters } from './filters';
import type { Listing, ListingsPage, MissingListing } from './listing';
import { fetchListingsDetails, fetchListingsPage, fetchNextListingsPage } from './listingsApi';

/** An answer that came after a newer request had started, or after the session had changed: it changes nothing. */
type Refusal = 'outdated' | undefined;
interface Config {
  state: { listingState: { currentUrl: string; nextUrl: string } };
  rejectValue: Refusal;
}

/** Runs a request of the list. Only the newest one may change what is shown. */
async function newest<Result>(
  list: string,
  load: () => Promise<Result>,
  refuse: (refusal: Refusal) => unknown,
): Promise<Result> {
  const isCurrent = startRequest(list);
  try {
    const result = await load();
    return isCurrent() ? result : (refuse('outdated') as Result);
  } catch (error) {
    if (isCurrent()) throw error;
    return refuse('outdated') as Result;
  }
}

export const fetchListingsData = createAsyncThunk<ListingsPage, { url: string }, Config>(
  LISTING_API_URL_V2,
  ({ url }, { getState, rejectWithValue }) =>
    url === getState().listingState.currentUrl
      ? rejectWithValue(undefined)
      : newest('listings', () => fetchListingsPage(url), rejectWithValue),
);

export const fetchRefreshListingsData = createAsyncThunk<
  ListingsPage,
  { searchState: ListingFilters },
  Config
>(`${LISTING_API_URL_V2}/fetchRefreshListingsData`, ({ searchState }, { rejectWithValue }) =>
  newest('listings', async () => fetchListingsPage(await getListingsURL(searchState)), rejectWithValue),
);

export const fetchMoreListingsData = createAsyncThunk<ListingsPage, void, Config>(
  `${LISTING_API_URL_V2}/fetchMoreListingsData`,
  (_, { getState, rejectWithValue }) => {
    const { nextUrl } = getState().listingState;
    return nextUrl
      ? newest('listings', () => fetchNextListingsPage(nextUrl), rejectWithValue)
      : rejectWithValue(undefined);
  },
);

export const fetchListingDetailsData = createAsyncThunk<Listing | MissingListing, { id: string }, Config>(
  `${LISTING_API_URL_V2}/fetchListingDetailsData`,
  ({ id }, { rejectWithValue }) => newest('listing', () => fetchListingsDetails(id), rejectWithValue),
);
