import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The kind of rating that was chosen last. Kept for others: no screen of this app reads or sets it. */
export interface SearchState {
  ratingType: string;
}

declare module './hooks' {
  interface RootState {
    searchState: SearchState;
  }
}

const slice = createSlice({
  name: 'globalSearchState',
  initialState: { ratingType: 'all' } as SearchState,
  reducers: {
    updateGlobalSearchState(state, { payload }: PayloadAction<string>) {
      state.ratingType = payload;
    },
  },
});

export const { updateGlobalSearchState } = slice.actions;
export const searchState = slice.reducer;
