import { createAsyncThunk } from '@reduxjs/toolkit';
import { LISTING_API_URL_V2 } from '#/core/addresses';
import { startRequest } from '#/core/client';
import { getListingsURL, type ListingFilters } from './filters';
import type { Listing, ListingsPage, MissingListing } from './listing';
import { fetchListingsDetails, fetchListingsPage, fetchNextListingsPage } from './listingsApi';

/** Why a request changes nothing: the list has gone on without it, or there was nothing to ask for. */
export type Refusal = 'outdated' | undefined;

interface Config {
  state: { listingState: { currentUrl: string; nextUrl: string } };
  rejectValue: Refusal;
}

/** Runs a request whose answer, or failure, counts only while it is still wanted. */
async function whileWanted<Result>(
  isWanted: () => boolean,
  load: () => Promise<Result>,
  refuse: (refusal: Refusal) => unknown,
): Promise<Result> {
  try {
    const result = await load();
    return isWanted() ? result : (refuse('outdated') as Result);
  } catch (error) {
    if (isWanted()) throw error;
    return refuse('outdated') as Result;
  }
}

export const fetchListingsData = createAsyncThunk<ListingsPage, { url: string }, Config>(
  LISTING_API_URL_V2,
  ({ url }, { getState, rejectWithValue }) => {
    // Before the refusal: when the list on show is wanted again, one asked for in between must not replace it.
    const isNewest = startRequest('listings');
    return url === getState().listingState.currentUrl
      ? rejectWithValue(undefined)
      : whileWanted(isNewest, () => fetchListingsPage(url), rejectWithValue);
  },
);

export const fetchRefreshListingsData = createAsyncThunk<
  ListingsPage,
  { searchState: ListingFilters },
  Config
>(`${LISTING_API_URL_V2}/fetchRefreshListingsData`, ({ searchState }, { rejectWithValue }) =>
  whileWanted(
    startRequest('listings'),
    async () => fetchListingsPage(await getListingsURL(searchState)),
    rejectWithValue,
  ),
);

export const fetchMoreListingsData = createAsyncThunk<ListingsPage, void, Config>(
  `${LISTING_API_URL_V2}/fetchMoreListingsData`,
  (_, { getState, rejectWithValue }) => {
    const { nextUrl } = getState().listingState;
    if (!nextUrl) return rejectWithValue(undefined);
    const isSameSession = startRequest();
    // A page belongs behind the rows that named it, whatever else was asked for meanwhile.
    const isNext = () => isSameSession() && getState().listingState.nextUrl === nextUrl;
    return whileWanted(isNext, () => fetchNextListingsPage(nextUrl), rejectWithValue);
  },
);

export const fetchListingDetailsData = createAsyncThunk<Listing | MissingListing, { id: string }, Config>(
  `${LISTING_API_URL_V2}/fetchListingDetailsData`,
  ({ id }, { rejectWithValue }) =>
    whileWanted(startRequest('listing'), () => fetchListingsDetails(id), rejectWithValue),
);
