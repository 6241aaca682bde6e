import { useToast } from '#/components/kit';
import { useAppDispatch } from '#/core/state/hooks';
import { clearToast } from '#/core/state/toastState';
import { updateAuthState } from './authState';

/** Puts the session's screens in the place of the guest's, once a sign-in has stored its tokens. */
export function useEnterSession() {
  const dispatch = useAppDispatch();
  const toasts = useToast();

  return () => {
    // What an earlier try was told must not stand over the home screen.
    toasts.closeAll();
    dispatch(clearToast());
    dispatch(updateAuthState(true));
  };
}
