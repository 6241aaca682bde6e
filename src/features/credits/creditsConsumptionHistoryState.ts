import { createSlice, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';

export interface CreditsConsumptionHistoryState {
  results: unknown[];
  isLoading: boolean;
  error: SerializedError | null;
  nextUrl: string | null;
  /** `nextUrl` is the back end's own address and is used unchanged. */
  nextBackendUrl: boolean;
  /** How many months back the pages being read lie. */
  currentMonth: number;
  last_fetch_empty: boolean;
  isCreditConsumptionRefresh: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    creditsConsumptionHistoryState: CreditsConsumptionHistoryState;
  }
}

const initialState: CreditsConsumptionHistoryState = {
  results: [],
  isLoading: true,
  error: null,
  nextUrl: null,
  nextBackendUrl: false,
  currentMonth: 0,
  last_fetch_empty: false,
  isCreditConsumptionRefresh: false,
};

const slice = createSlice({
  name: 'creditsConsumptionHistory',
  initialState,
  reducers: {
    setIsCreditConsumptionRefresh(state, { payload }: PayloadAction<boolean>) {
      state.isCreditConsumptionRefresh = payload;
    },
  },
});

export const { setIsCreditConsumptionRefresh } = slice.actions;
export const creditsConsumptionHistoryState = slice.reducer;
