import { useFormatMessage, type TextKey } from '#/core/texts';
import { useAppDispatch } from './hooks';
import { updateToastState } from './toastState';

/** Tells the user at the top of the screen that something failed. */
export function useErrorToast() {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
  return (text: TextKey = 'generic_error') => {
    dispatch(updateToastState({ showToast: true, toastType: 'error', toastMsg: formatMessage(text) }));
  };
}
