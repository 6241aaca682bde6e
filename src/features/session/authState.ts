import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { getSleeper } from '#/core/client';
import type { AppDispatch } from '#/core/state/hooks';
import { loggedOut } from '#/core/state/session';
import { type AgentAccount, getAccountId, saveCurrentAccount } from '#/core/storage';
import { AGENT_ACCOUNT_TYPE } from '#/core/vocabulary';
import { agentTypeOf, fetchDealerDetails } from './fetchDealerDetails';
import { rightsOf } from './permissions';
import type { AuthState } from './types';

declare module '#/core/state/hooks' {
  interface RootState {
    authState: AuthState;
  }
}

const initialState: AuthState = {
  isLoggedIn: false,
  isAutoAgent: false,
  packageInfo: {},
  userInfo: null,
  dealerInfoloader: false,
  empAssociatedAccounts: [],
  currentAccount: {},
  currentPermissions: [],
  totalAccounts: 0,
  agentType: AGENT_ACCOUNT_TYPE.SALES,
};

const ALL_PERMISSIONS = ['*'];

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    updateAuthState(state, { payload }: PayloadAction<boolean>) {
      // The next user must not see what the former one has left.
      if (payload && !state.isLoggedIn) return { ...initialState, isLoggedIn: true };
      state.isLoggedIn = payload;
    },
    currentAccountSet(state, { payload }: PayloadAction<AgentAccount>) {
      const { agentType, currentAccount, currentPermissions } = state;
      // Only a rental agent in its own right. An employee of one takes the rights of each agency anew.
      const isRentalAgent =
        agentType === AGENT_ACCOUNT_TYPE.RENTAL &&
        !currentAccount.agent_user_id &&
        currentPermissions.length > 0;
      state.currentAccount = payload;
      // A rental agent keeps the rights of its own account.
      if (!isRentalAgent) {
        state.currentPermissions = rightsOf(payload);
      }
    },
    /** Another agency's credits and profiles must not stand on the home screen, even if its own never arrive. */
    formerAccountLeft(state) {
      state.packageInfo = {};
      state.userInfo = null;
    },
    setAllEmpAccounts(
      state,
      { payload }: PayloadAction<{ accountList: AgentAccount[]; totalAccounts?: number }>,
    ) {
      state.empAssociatedAccounts = payload.accountList;
      if (payload.totalAccounts) state.totalAccounts = payload.totalAccounts;
    },
    setIsAutoAgent(state, { payload }: PayloadAction<boolean>) {
      state.isAutoAgent = payload;
      if (payload) state.currentPermissions = ALL_PERMISSIONS;
    },
    setIsRentalAgent(state, { payload }: PayloadAction<boolean>) {
      if (payload) state.currentPermissions = ALL_PERMISSIONS;
    },
    setAuctionPermissions(state) {
      state.currentPermissions = ALL_PERMISSIONS;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(fetchDealerDetails.pending, state => {
        state.dealerInfoloader = true;
      })
      .addCase(fetchDealerDetails.fulfilled, (state, { payload }) => {
        state.dealerInfoloader = false;
        state.packageInfo = payload.agent_info ?? {};
        state.userInfo = { info: { accounts: payload.accounts } };
        state.agentType = agentTypeOf(payload.accounts);
      })
      .addCase(fetchDealerDetails.rejected, (state, { error }) => {
        // The account that has taken the other's place has a request of its own under way.
        if (isLate(error)) return;
        state.dealerInfoloader = false;
        const sleeper = getSleeper(error);
        if (sleeper)
          state.userInfo = { info: { accounts: { ...state.userInfo?.info.accounts, ...sleeper.auction } } };
      })
      .addCase(loggedOut, state => {
        state.isLoggedIn = false;
        state.currentAccount = {};
        state.currentPermissions = [];
        state.isAutoAgent = false;
      }),
});

export const {
  updateAuthState,
  currentAccountSet,
  setAllEmpAccounts,
  setIsAutoAgent,
  setIsRentalAgent,
  setAuctionPermissions,
} = slice.actions;
export const authState = slice.reducer;

/** Makes an agency account the one that the session acts for. The next request already carries it. */
export const setCurrentAccountAsync = (account: AgentAccount | undefined) => (dispatch: AppDispatch) => {
  if (!account) return;
  // After a start the details that are known are those of the stored account, which the session has not chosen itself.
  if (getAccountId() !== account.agent_user_id) dispatch(slice.actions.formerAccountLeft());
  saveCurrentAccount(account);
  dispatch(currentAccountSet(account));
};
