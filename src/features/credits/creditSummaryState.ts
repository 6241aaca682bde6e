import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useAppSelector } from '#/core/state/hooks';

export interface CreditSummaryState {
  isShowCreditSummary: boolean;
  isHideBottomSummaryTab: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    creditSummaryState: CreditSummaryState;
  }
}

const initialState: CreditSummaryState = { isShowCreditSummary: false, isHideBottomSummaryTab: false };

const slice = createSlice({
  name: 'creditSummary',
  initialState,
  reducers: {
    setShowCreditSummary(state, { payload }: PayloadAction<boolean>) {
      state.isShowCreditSummary = payload;
    },
    /** Hides the credit strip above the tab bar, or shows it again. */
    setHideBottomTab(state, { payload }: PayloadAction<boolean>) {
      state.isHideBottomSummaryTab = payload;
    },
  },
});

export const { setShowCreditSummary, setHideBottomTab } = slice.actions;
export const creditSummaryState = slice.reducer;

export const useShowCreditSummary = () =>
  useAppSelector(state => state.creditSummaryState.isShowCreditSummary);
export const useIsHideBottomSummaryTab = () =>
  useAppSelector(state => state.creditSummaryState.isHideBottomSummaryTab);
