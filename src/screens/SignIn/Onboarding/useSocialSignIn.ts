/*
 * Wraps the three provider sign-ins for the screen. Each handler goes through the same useOnce
 * runner, so they share one busy flag; success enters the session, a told failure becomes a toast,
 * and a rejection is only reported.
 */
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { type ExceptionContext, ExceptionContexts, reportAs } from '#/core/reporting';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { useEnterSession } from '#/features/session';
import {
  handleAppleLogin,
  handleFacebookLogin,
  handleGoogleLogin,
  socialFailureText,
  type SocialSignIn,
} from './socialSignIn';

/** The sign-ins with Facebook, Google and Apple. While one runs, the screen is busy. */
export function useSocialSignIn() {
  const enterSession = useEnterSession();
  const showToast = useShowToast();
  const closeToast = useCloseToast();

  const [run, isBusy] = useOnce((signIn: SocialSignIn, context: ExceptionContext) => {
    closeToast();
    const onError = (failure?: unknown) => {
      // A cancelled sign-in comes without a failure and stays silent, as does a late one. A
      // Facebook account without an address arrives as { noEmail: true } and gets the generic
      // text.
      if (failure && !isLate(failure)) showToast('warning', socialFailureText(failure), 'bottom');
    };
    return signIn(onError, enterSession).catch(reportAs(context));
  });
  // Binds a provider to its reporting context and returns the press handler; `void` drops the
  // promise.
  const start = (signIn: SocialSignIn, context: ExceptionContext) => () => void run(signIn, context);

  return {
    isBusy,
    onFacebookLogin: start(handleFacebookLogin, ExceptionContexts.FACEBOOK_LOGIN_EXCEPTION),
    onGoogleLogin: start(handleGoogleLogin, ExceptionContexts.GOOGLE_LOGIN_EXCEPTION),
    onAppleLogin: start(handleAppleLogin, ExceptionContexts.APPLE_LOGIN_EXCEPTION),
  };
}
