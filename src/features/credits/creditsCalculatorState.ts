import { createSlice, type SerializedError } from '@reduxjs/toolkit';

interface Option {
  key: string | number;
  text: string;
}

export interface CreditsCalculatorState {
  models: Option[];
  emirates: Option[];
  trims: Option[];
  targetMarkets: Option[];
  results: unknown[] | null;
  isLoading: boolean;
  error: SerializedError | boolean | null;
  showResultsModal: boolean;
  savedData: Record<string, unknown> | null;
  isLoadingApi: boolean;
}

declare module '#/core/state/hooks' {
  interface RootState {
    creditsCalculatorState: CreditsCalculatorState;
  }
}

const initialState: CreditsCalculatorState = {
  models: [],
  emirates: [],
  trims: [],
  targetMarkets: [],
  results: null,
  isLoading: true,
  error: null,
  showResultsModal: false,
  savedData: null,
  isLoadingApi: false,
};

const slice = createSlice({ name: 'creditsCalculator', initialState, reducers: {} });

export const creditsCalculatorState = slice.reducer;
