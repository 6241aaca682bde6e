import { createSlice, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { Lead, LeadHit } from './lead';

/** The leads of one user or of one listing: one such list is held at a time. */
export interface LeadSpecificState {
  allLeadsSpecific: LeadHit[];
  isLoadingSpecific: boolean;
  isLoadingSpecificMore: boolean;
  totalCountSpecific: number;
  filterCountSpecific: number;
  nextUrlSpecific: string;
  errorLeadsSpecific: SerializedError | null;
  currentLeadSpecific: Lead | null;
}

declare module '#/core/state/hooks' {
  interface RootState {
    leadSpecificState: LeadSpecificState;
  }
}

const initialState: LeadSpecificState = {
  allLeadsSpecific: [],
  isLoadingSpecific: true,
  isLoadingSpecificMore: false,
  totalCountSpecific: 0,
  filterCountSpecific: 0,
  nextUrlSpecific: '',
  errorLeadsSpecific: null,
  currentLeadSpecific: null,
};

const slice = createSlice({
  name: 'leadsSpecific',
  initialState,
  reducers: {
    setCurrentLeadSpecific(state, { payload }: PayloadAction<Lead | null>) {
      state.currentLeadSpecific = payload;
    },
    resetLeadsSpecificState: () => initialState,
  },
  extraReducers: builder =>
    builder.addCase(loggedOut, () => initialState).addCase(accountSwitched, () => initialState),
});

export const { setCurrentLeadSpecific, resetLeadsSpecificState } = slice.actions;
export const leadSpecificState = slice.reducer;
