import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { Listing } from '#/features/listings';
import type { OpsCreditsData } from './onePackage/quoteApi';
import type { OpsOutcome } from './outcome';
import type { AutomaticProduct } from './products';

/** What the product sheet works on. */
export interface OpsVasPayload {
  title: string;
  product: AutomaticProduct | 'cotd';
  /** The product's slug for this kind of agent. */
  productSlug: string;
  listings: Listing[];
  /** Nothing is bought: the product's applying itself is switched on or off. */
  isAutoFlow?: boolean;
  /** The automatic product is being switched off, which needs no quote. */
  isDisableFlow?: boolean;
  /** Does what the sheet is for. It resolves with what to tell, if anything. */
  onConfirm: (choice: { isAutoVas: boolean; creditsData: OpsCreditsData }) => Promise<OpsOutcome | void>;
  failureMessage: string;
  onCancel?: () => void;
  /** Hears each new position of the sheet's switch. */
  onAutoVas?: (isOn: boolean) => void;
}

export interface OpsDialogState {
  /** The sheet shows while there is one. */
  opsDialogPayload?: OpsVasPayload;
}

declare module '#/core/state/hooks' {
  interface RootState {
    opsDialogState: OpsDialogState;
  }
}

const initialState: OpsDialogState = {};

const slice = createSlice({
  name: 'opsDialog',
  initialState,
  reducers: {
    OpsVasAction: (_, { payload }: PayloadAction<OpsVasPayload>) => ({ opsDialogPayload: payload }),
    closeOpsDialog: () => initialState,
  },
  extraReducers: builder =>
    builder.addCase(loggedOut, () => initialState).addCase(accountSwitched, () => initialState),
});

export const { OpsVasAction, closeOpsDialog } = slice.actions;
export const opsDialogState = slice.reducer;

/** Closes the sheet before anything was bought. */
export const cancelOpsDialog = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const payload = getState().opsDialogState.opsDialogPayload;
  dispatch(closeOpsDialog());
  payload?.onCancel?.();
};
