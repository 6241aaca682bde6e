import { createSlice, type SerializedError } from '@reduxjs/toolkit';

export interface SpinPhotographyState {
  isLoading: boolean;
  error: SerializedError | null;
  /** -1 marks a figure that the back end has not given. */
  photographyCreditsInfo: {
    creditsAvailable: number;
    creditsRequired: Record<string, number>;
  };
  photographyCarsRange: { min: number; max: number };
  photographyBranches: unknown[];
  photographyCities: Record<string, unknown>;
  isCityDataLoading: boolean;
  bookingCityData: { city: string; locations_schedule: unknown[]; mode: string };
  selectedBookingDetails: Record<string, unknown> | null;
  showBookingModal: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    spinPhotographyState: SpinPhotographyState;
  }
}

const initialState: SpinPhotographyState = {
  isLoading: false,
  error: null,
  photographyCreditsInfo: {
    creditsAvailable: -1,
    creditsRequired: { 'onepackage-photography': -1, 'onepackage-view360': -1 },
  },
  photographyCarsRange: { min: -1, max: -1 },
  photographyBranches: [],
  photographyCities: {},
  isCityDataLoading: false,
  bookingCityData: { city: '', locations_schedule: [], mode: '' },
  selectedBookingDetails: null,
  showBookingModal: false,
};

// The calculator's slice has the same name; their actions differ.
const slice = createSlice({ name: 'creditsCalculator', initialState, reducers: {} });

export const spinPhotographyState = slice.reducer;
