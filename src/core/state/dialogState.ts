import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';
import { translate } from '#/core/texts';
import { useAppDispatch } from './hooks';
import { loggedOut } from './session';

export interface DialogAction {
  /** Also tells the button from its siblings: the labels of one dialog differ. */
  label: string;
  testID: string;
  buttonType: 'solid' | 'outline';
  callback: () => void;
  disabled?: boolean;
}

export interface DialogState {
  showDialog: boolean;
  dialogTitle: string | ReactElement | null;
  dialogMsg: string | ReactElement | null;
  dialogActions: DialogAction[];
  dialogLoading: boolean;
  alignItems?: 'center' | 'flex-start' | 'flex-end' | 'stretch';
}

declare module './hooks' {
  interface RootState {
    dialogState: DialogState;
  }
}

const initialState: DialogState = {
  showDialog: false,
  dialogTitle: null,
  dialogMsg: null,
  dialogActions: [],
  dialogLoading: false,
};

const slice = createSlice({
  name: 'dialog',
  initialState,
  // Elements and callbacks are kept as they are: drafting them would cost time and freeze what React owns.
  reducers: {
    updateDialogState: (_, { payload }: PayloadAction<DialogState>): DialogState => ({
      ...payload,
      alignItems: payload.alignItems ?? 'center',
    }),
    setShowDialog: (state, { payload }: PayloadAction<boolean>) => ({ ...state, showDialog: payload }),
    setDialogLoading: (state, { payload }: PayloadAction<boolean>) => ({ ...state, dialogLoading: payload }),
    setDialogTitle: (state, { payload }: PayloadAction<DialogState['dialogTitle']>) => ({
      ...state,
      dialogTitle: payload,
    }),
    setDialogMsg: (state, { payload }: PayloadAction<DialogState['dialogMsg']>) => ({
      ...state,
      dialogMsg: payload,
    }),
    setDialogActions: (state, { payload }: PayloadAction<DialogAction[]>) => ({
      ...state,
      dialogActions: payload,
    }),
  },
  // Its question was the former user's, and its buttons would act for nobody.
  extraReducers: builder => builder.addCase(loggedOut, () => initialState),
});

export const {
  updateDialogState,
  setShowDialog,
  setDialogLoading,
  setDialogTitle,
  setDialogMsg,
  setDialogActions,
} = slice.actions;
export const dialogState = slice.reducer;

type Content = DialogState['dialogMsg'];

export const cancelButton = (callback: () => void, testID = 'dialog-cancel-btn'): DialogAction => ({
  label: translate('cancel'),
  testID,
  buttonType: 'outline',
  callback,
});

export const confirmButton = (callback: () => void, testID = 'dialog-confirm-btn'): DialogAction => ({
  label: translate('confirm'),
  testID,
  buttonType: 'solid',
  callback,
});

/** The course of an action in the app's one dialog: the question, a spinner, then what became of it. */
export function useActionDialog() {
  const dispatch = useAppDispatch();

  const show = (
    dialogTitle: Content,
    dialogMsg: Content,
    dialogActions: DialogAction[],
    alignItems?: DialogState['alignItems'],
  ) =>
    void dispatch(
      updateDialogState({
        showDialog: true,
        dialogLoading: false,
        dialogTitle,
        dialogMsg,
        dialogActions,
        alignItems,
      }),
    );
  const wait = () => void dispatch(setDialogLoading(true));
  const close = () => void dispatch(updateDialogState(initialState));

  /** Ends the dialog, then goes on. */
  const closeThen = (next?: () => void) => () => {
    close();
    next?.();
  };

  /** A dialog that can only be closed. */
  const tell = (title: string, message: Content, onClose?: () => void) =>
    show(title, message, [
      {
        label: translate('close'),
        testID: 'dialog-close-btn',
        buttonType: 'solid',
        callback: closeThen(onClose),
      },
    ]);

  return { show, wait, close, closeThen, tell };
}
