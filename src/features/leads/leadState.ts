import { createSlice, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { Lead, LeadHit } from './lead';

export interface LeadState {
  allLeads: LeadHit[];
  isLoading: boolean;
  isLoadingMore: boolean;
  totalCount: number;
  filterCount: number;
  nextUrl: string;
  error: SerializedError | null;
  currentLead: Lead | null;
}

declare module '#/core/state/hooks' {
  interface RootState {
    leadState: LeadState;
  }
}

const initialState: LeadState = {
  allLeads: [],
  isLoading: true,
  isLoadingMore: false,
  totalCount: 0,
  filterCount: 0,
  nextUrl: '',
  error: null,
  currentLead: null,
};

const slice = createSlice({
  name: 'leads',
  initialState,
  reducers: {
    setCurrentLead(state, { payload }: PayloadAction<Lead | null>) {
      state.currentLead = payload;
    },
    resetLeadsState: () => initialState,
  },
  extraReducers: builder =>
    builder.addCase(loggedOut, () => initialState).addCase(accountSwitched, () => initialState),
});

export const { setCurrentLead, resetLeadsState } = slice.actions;
export const leadState = slice.reducer;
