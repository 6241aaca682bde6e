import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { PHOTOGRAPHY_BOOKING_CITIES_CREDITS_URL, PHOTOGRAPHY_BOOKING_DATA_URL } from '#/core/addresses';
import { createNewestThunk } from '#/core/state/createRequestThunk';
import { useAppSelector } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { PhotographyBookingDetails } from '#/core/utilities';
import {
  getLocations,
  getPhotographyOffer,
  NOT_GIVEN,
  type PhotographyLocationSchedule,
  type Place,
} from './photographyApi';

export interface SpinPhotographyState {
  /** Places and prices are to be loaded, or are loading. */
  isLoading: boolean;
  error: Error | null;
  photographyCreditsInfo: {
    creditsAvailable: number;
    /** For one car, by product slug. */
    creditsRequired: Partial<Record<string, number>>;
  };
  photographyCarsRange: { min: number; max: number };
  photographyBranches: Place[];
  photographyCities: Place[];
  isCityDataLoading: boolean;
  cityDataError: Error | null;
  /** The branches, or the areas of the city chosen last. */
  locationsSchedule: PhotographyLocationSchedule[];
  /** What the form has handed over. The confirmation is open while it is there. */
  selectedBookingDetails: PhotographyBookingDetails | null;
}

declare module '#/core/state/hooks' {
  interface RootState {
    spinPhotographyState: SpinPhotographyState;
  }
}

const initialState: SpinPhotographyState = {
  isLoading: false,
  error: null,
  photographyCreditsInfo: { creditsAvailable: NOT_GIVEN, creditsRequired: {} },
  photographyCarsRange: { min: NOT_GIVEN, max: NOT_GIVEN },
  photographyBranches: [],
  photographyCities: [],
  isCityDataLoading: false,
  cityDataError: null,
  locationsSchedule: [],
  selectedBookingDetails: null,
};

export const fetchPhotographyBookingCitiesCredits = createNewestThunk(
  PHOTOGRAPHY_BOOKING_CITIES_CREDITS_URL,
  (_: void, signal) => getPhotographyOffer(signal),
);
export const fetchPhotographyBookingData = createNewestThunk(PHOTOGRAPHY_BOOKING_DATA_URL, getLocations);

const slice = createSlice({
  name: 'spinPhotography',
  initialState,
  reducers: {
    setSpinPhotographyLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setSelectedBookingDetails(state, { payload }: PayloadAction<PhotographyBookingDetails>) {
      state.selectedBookingDetails = payload;
    },
    resetSpinPhotographyBooking(state) {
      state.selectedBookingDetails = null;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(loggedOut, () => initialState)
      .addCase(accountSwitched, () => initialState)
      .addCase(fetchPhotographyBookingCitiesCredits.fulfilled, (state, { payload }) => {
        Object.assign(state, payload, { isLoading: false, error: null });
      })
      .addCase(fetchPhotographyBookingCitiesCredits.rejected, (state, { error }) => {
        if (!isLate(error)) Object.assign(state, { isLoading: false, error });
      })
      .addCase(fetchPhotographyBookingData.pending, state => {
        Object.assign(state, { isCityDataLoading: true, cityDataError: null, locationsSchedule: [] });
      })
      .addCase(fetchPhotographyBookingData.fulfilled, (state, { payload }) => {
        state.isCityDataLoading = false;
        state.locationsSchedule = payload;
      })
      .addCase(fetchPhotographyBookingData.rejected, (state, { error }) => {
        if (!isLate(error)) Object.assign(state, { isCityDataLoading: false, cityDataError: error });
      }),
});

export const { setSpinPhotographyLoading, setSelectedBookingDetails, resetSpinPhotographyBooking } =
  slice.actions;
export const spinPhotographyState = slice.reducer;

export const useSpinPhotography = () => useAppSelector(state => state.spinPhotographyState);
export const useSpinPhotographySelectedBookingDetailsSelector = () =>
  useAppSelector(state => state.spinPhotographyState.selectedBookingDetails);
