import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { createRequestThunk } from '#/core/state/createRequestThunk';
import type { AgentAccount } from '#/core/storage';
import { type AccountType, DOCUMENTS } from '#/core/vocabulary';
import { fetchAccounts } from './accountsApi';
import type { UserInfoState } from './types';

declare module '#/core/state/hooks' {
  interface RootState {
    userInfoState: UserInfoState;
  }
}

/** The first page of the agency accounts that the user may act for. */
export const getUserAccounts = createRequestThunk('userInfo/getUserAccounts', (_: void, signal) =>
  fetchAccounts({}, signal),
);

const initialState: UserInfoState = { isLoading: false, accounts: [], currentAccountType: null, error: null };

const slice = createSlice({
  name: 'userInfo',
  initialState,
  reducers: {
    updateCurrentAccountType(state, { payload }: PayloadAction<AccountType>) {
      state.currentAccountType = payload;
    },
    setUserAccounts(state, { payload }: PayloadAction<AgentAccount[]>) {
      state.accounts = payload;
    },
    resetUserInfoState: () => initialState,
  },
  extraReducers: builder =>
    builder
      .addCase(getUserAccounts.pending, state => {
        state.isLoading = true;
        state.error = null;
      })
      .addCase(getUserAccounts.fulfilled, (state, { payload }) => {
        state.isLoading = false;
        state.accounts = payload.payload;
      })
      .addCase(getUserAccounts.rejected, (state, { error }) => {
        state.isLoading = false;
        state.accounts = [];
        state.error = error;
      }),
});

export const { updateCurrentAccountType, setUserAccounts, resetUserInfoState } = slice.actions;
export const userInfoState = slice.reducer;

const order: string[] = [DOCUMENTS.EF, DOCUMENTS.EB, DOCUMENTS.TL];

export const sortRemainingDocuments = (first: string, second: string) =>
  order.indexOf(first) - order.indexOf(second);
