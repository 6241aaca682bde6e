import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';

/** The rows are not kept here: the account's history and each listing's card have their own. */
export interface CreditsConsumptionHistoryState {
  /** Raised when credits have moved for a listing: its card must load again. */
  isCreditConsumptionRefresh: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    creditsConsumptionHistoryState: CreditsConsumptionHistoryState;
  }
}

const initialState: CreditsConsumptionHistoryState = { isCreditConsumptionRefresh: false };

const slice = createSlice({
  name: 'creditsConsumptionHistory',
  initialState,
  reducers: {
    refreshCreditConsumption(state, { payload }: PayloadAction<boolean>) {
      state.isCreditConsumptionRefresh = payload;
    },
  },
});

export const { refreshCreditConsumption } = slice.actions;
export const creditsConsumptionHistoryState = slice.reducer;

/** For the history on a listing's page: `reload` runs when something was bought for the listing. */
export function useOnListingPurchase(reload: () => void) {
  const dispatch = useAppDispatch();
  const isOutdated = useAppSelector(state => state.creditsConsumptionHistoryState.isCreditConsumptionRefresh);
  const follow = useEffectEvent(() => {
    dispatch(refreshCreditConsumption(false));
    reload();
  });
  useEffect(() => {
    if (isOutdated) follow();
  }, [isOutdated]);
}
