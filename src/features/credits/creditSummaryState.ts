/*
 * Keeps one flag, whether the credit summary is shown, in the store, where components far apart
 * can set and read it. It falls back to hidden on logout and on a switch of account.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useAppSelector } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';

export interface CreditSummaryState {
  isShowCreditSummary: boolean;
}

/**
 * Adds the slice's key to the store's type only. The reducer must be registered under this same
 * name, or the selector below reads from undefined.
 */
declare module '#/core/state/hooks' {
  interface RootState {
    creditSummaryState: CreditSummaryState;
  }
}

const initialState: CreditSummaryState = { isShowCreditSummary: false };

const slice = createSlice({
  name: 'creditSummary',
  initialState,
  reducers: {
    setShowCreditSummary(state, { payload }: PayloadAction<boolean>) {
      state.isShowCreditSummary = payload;
    },
  },
  extraReducers: builder =>
    builder.addCase(loggedOut, () => initialState).addCase(accountSwitched, () => initialState),
});

export const { setShowCreditSummary } = slice.actions;
export const creditSummaryState = slice.reducer;

export const useShowCreditSummary = () =>
  useAppSelector(state => state.creditSummaryState.isShowCreditSummary);
