import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Destination } from '#/core/routes';
import { loggedOut } from '#/core/state/session';

/** What an opener hands to the next in-app web screen. Fragments are looked for anywhere in a page's address. */
export interface WebviewState {
  /** Holds a token that opens the session: it goes into no log, no event and no store. */
  webviewUrl: string;
  /** All of them in one address end the flow in success. */
  closingCondition: string[];
  successScreen: Destination[];
  /** Where a dealer who leaves comes out. Without any, on the screen below. */
  exitScreen: Destination[];
  checkOnLoadType: string;
  /** A back press on a page with one of them leaves the flow. */
  lastBackUrl: string[];
  pageTitle: string;
  isResetRouteAfterSuccess: boolean;
  isPreventBack: boolean;
  isDetailPage?: boolean;
  takesPictures?: boolean;
  /** The auction profile whose deposit is paid here. */
  depositOf?: number;
}

declare module '#/core/state/hooks' {
  interface RootState {
    webviewState: WebviewState;
  }
}

const initialState: WebviewState = {
  webviewUrl: '',
  closingCondition: [],
  successScreen: [],
  exitScreen: [],
  checkOnLoadType: 'end',
  lastBackUrl: [],
  pageTitle: '',
  isResetRouteAfterSuccess: false,
  isPreventBack: false,
};

const slice = createSlice({
  name: 'webview',
  initialState,
  reducers: {
    /** A field that the record lacks goes back to its initial value: one flow never inherits from another. */
    updateWebviewState: (_, { payload }: PayloadAction<Partial<WebviewState>>) => ({
      ...initialState,
      ...payload,
    }),
  },
  extraReducers: builder => builder.addCase(loggedOut, () => initialState),
});

export const { updateWebviewState } = slice.actions;
export const webviewState = slice.reducer;
