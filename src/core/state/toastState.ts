import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { toasts } from '@sellvane/platform/overlay/toasts';
import { type TextKey, translate } from '#/core/texts';
import { useAppDispatch } from './hooks';

export type ToastType = 'error' | 'warning' | 'success';
export type ToastPlacement = 'top' | 'bottom';

export interface ToastState {
  showToast: boolean;
  toastType: ToastType;
  toastMsg: string;
  toastTitle: string;
  toastPlacement: ToastPlacement;
}

declare module './hooks' {
  interface RootState {
    toastState: ToastState;
  }
}

const initialState: ToastState = {
  showToast: false,
  toastType: 'error',
  toastMsg: '',
  toastTitle: '',
  toastPlacement: 'top',
};

type ToastRequest = Pick<ToastState, 'showToast' | 'toastType' | 'toastMsg'> & Partial<ToastState>;

const slice = createSlice({
  name: 'toast',
  initialState,
  reducers: {
    updateToastState: (_, { payload }: PayloadAction<ToastRequest>) => ({ ...initialState, ...payload }),
    clearToast: () => initialState,
    setToastType(state, { payload }: PayloadAction<ToastType>) {
      state.toastType = payload;
      state.toastPlacement = 'top';
    },
    setToastMsg(state, { payload }: PayloadAction<string>) {
      state.toastMsg = payload;
    },
  },
});

export const { updateToastState, clearToast, setToastType, setToastMsg } = slice.actions;
export const toastState = slice.reducer;

/**
 * Tells the user something, whichever screen is in front: `showToast('success', 'changes_updated')`. One toast shows at a
 * time, and what is told meanwhile is dropped.
 */
export function useShowToast() {
  const dispatch = useAppDispatch();
  return (
    toastType: ToastType,
    text: TextKey | { title: string; message: string },
    toastPlacement: ToastPlacement = 'top',
  ) => {
    const { title, message } = typeof text === 'string' ? { title: '', message: translate(text) } : text;
    dispatch(
      updateToastState({ showToast: true, toastType, toastTitle: title, toastMsg: message, toastPlacement }),
    );
  };
}

/** Before something is tried again: what the last try was told would keep its outcome from being told. */
export function useCloseToast() {
  const dispatch = useAppDispatch();
  return () => {
    toasts.closeAll();
    dispatch(clearToast());
  };
}
