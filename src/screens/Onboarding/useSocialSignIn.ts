import { useState } from 'react';
import { exceptionHandler, ExceptionContexts, type ExceptionContext } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { useBottomToast } from '#/core/state/useBottomToast';
import { useFormatMessage } from '#/core/texts';
import { updateAuthState } from '#/features/session';
import { socialFailureText } from './socialFailure';
import { handleAppleLogin, handleFacebookLogin, handleGoogleLogin, type SocialSignIn } from './socialSignIn';

/** The sign-ins with Facebook, Google and Apple. While one runs, the screen is busy. */
export function useSocialSignIn() {
  const [isBusy, setBusy] = useState(false);
  const dispatch = useAppDispatch();
  const showToast = useBottomToast();
  const formatMessage = useFormatMessage();

  const start = (signIn: SocialSignIn, context: ExceptionContext) => () => {
    setBusy(true);
    const onError = (failure?: unknown) => {
      setBusy(false);
      if (failure) showToast('warning', formatMessage(socialFailureText(failure)));
    };
    const onSuccess = () => {
      setBusy(false);
      dispatch(updateAuthState(true));
    };
    signIn(onError, onSuccess).catch((error: unknown) => {
      setBusy(false);
      exceptionHandler(context, error);
    });
  };

  return {
    isBusy,
    onFacebookLogin: start(handleFacebookLogin, ExceptionContexts.FACEBOOK_LOGIN_EXCEPTION),
    onGoogleLogin: start(handleGoogleLogin, ExceptionContexts.GOOGLE_LOGIN_EXCEPTION),
    onAppleLogin: start(handleAppleLogin, ExceptionContexts.APPLE_LOGIN_EXCEPTION),
  };
}
