import type { TextKey } from '#/core/texts';
import { useAppDispatch } from './hooks';
import { topToast } from './topToast';

/** Tells the user at the top of the screen that something failed. */
export function useErrorToast() {
  const dispatch = useAppDispatch();
  return (text: TextKey = 'generic_error') => {
    dispatch(topToast('error', text));
  };
}
