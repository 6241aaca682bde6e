import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AuctionLanguage } from './languages';

export interface LocaleState {
  /** The languages that the tenant offers, then the one in force. */
  languagePreferences: AuctionLanguage[] | Record<string, never>;
  /** The language that the user chose last. */
  userLanguage: AuctionLanguage | Record<string, never>;
}

const initialState: LocaleState = { languagePreferences: {}, userLanguage: {} };

const slice = createSlice({
  name: 'locale',
  initialState,
  reducers: {
    setUserLanguagePreferences: (state, { payload }: PayloadAction<AuctionLanguage[]>) => {
      state.languagePreferences = payload;
    },
    setUserSelectedLanguage: (state, { payload }: PayloadAction<AuctionLanguage>) => {
      state.userLanguage = payload;
    },
  },
});

export const { setUserLanguagePreferences, setUserSelectedLanguage } = slice.actions;
export const locale = slice.reducer;
