import { useAppDispatch } from '#/core/state/hooks';
import { useCloseToast } from '#/core/state/toastState';
import { updateAuthState } from './authState';

/** Puts the session's screens in the place of the guest's, once a sign-in has stored its tokens. */
export function useEnterSession() {
  const dispatch = useAppDispatch();
  const closeToast = useCloseToast();

  return () => {
    // What an earlier try was told must not stand over the home screen.
    closeToast();
    dispatch(updateAuthState(true));
  };
}
