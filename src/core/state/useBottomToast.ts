import { useAppDispatch } from './hooks';
import { updateToastState, type ToastType } from './toastState';

/** Tells what became of a form, at the lower edge of the window. */
export function useBottomToast() {
  const dispatch = useAppDispatch();
  return (toastType: ToastType, toastMsg: string, toastTitle = '') =>
    void dispatch(
      updateToastState({ showToast: true, toastType, toastMsg, toastTitle, toastPlacement: 'bottom' }),
    );
}
