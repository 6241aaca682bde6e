import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface OpsDialogState {
  showOpsDialog: boolean;
  opsDialogType: string;
  /** May hold callbacks. */
  opsDialogPayload: Record<string, unknown>;
}

declare module '#/core/state/hooks' {
  interface RootState {
    opsDialogState: OpsDialogState;
  }
}

const initialState: OpsDialogState = { showOpsDialog: false, opsDialogType: '', opsDialogPayload: {} };

const slice = createSlice({
  name: 'opsDialog',
  initialState,
  reducers: {
    updateOpsDialogState: (_, { payload }: PayloadAction<OpsDialogState>) => payload,
    setShowOpsDialog: (state, { payload }: PayloadAction<boolean>) => ({ ...state, showOpsDialog: payload }),
  },
});

export const { updateOpsDialogState, setShowOpsDialog } = slice.actions;
export const opsDialogState = slice.reducer;
