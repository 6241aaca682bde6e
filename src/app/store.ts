import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { auctionReducers } from 'auction-app-module';
import { commonState } from '#/core/state/commonState';
import { detailModalState } from '#/core/state/detailModalState';
import { dialogState } from '#/core/state/dialogState';
import { searchState } from '#/core/state/searchState';
import { toastState } from '#/core/state/toastState';
import { calltrackingState } from '#/features/callTracking/calltrackingState';
import { creditsCalculatorState } from '#/features/credits/creditsCalculatorState';
import { creditsConsumptionHistoryState } from '#/features/credits/creditsConsumptionHistoryState';
import { creditSummaryState } from '#/features/credits/creditSummaryState';
import { leadState } from '#/features/leads/leadState';
import { listingState } from '#/features/listings';
import { spinPhotographyState } from '#/features/photography/spinPhotographyState';
import { opsDialogState } from '#/features/products/opsDialogState';
import { authState, userInfoState } from '#/features/session';
import { webviewState } from '#/features/webFlow/webviewState';

export const rootReducer = combineReducers({
  searchState,
  authState,
  dialogState,
  detailModalState,
  webviewState,
  toastState,
  listingState,
  userInfoState,
  leadState,
  commonState,
  calltrackingState,
  creditsCalculatorState,
  opsDialogState,
  creditsConsumptionHistoryState,
  spinPhotographyState,
  creditSummaryState,
  ...auctionReducers,
});

export const createStore = (preloadedState?: Partial<ReturnType<typeof rootReducer>>) =>
  configureStore({
    reducer: rootReducer,
    preloadedState,
    // Dialogs and sheets keep callbacks and elements in the store.
    middleware: defaults => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export const store = createStore();
