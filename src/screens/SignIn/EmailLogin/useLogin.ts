import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { useToast } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { login } from '#/core/client';
import { getDeviceId } from '#/core/deviceId';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { clearToast } from '#/core/state/toastState';
import { useBottomToast } from '#/core/state/useBottomToast';
import { removeTokens, setKeyWithException, USER_EMAIL } from '#/core/storage';
import { useFormatMessage, type TextKey } from '#/core/texts';
import { updateAuthState } from '#/features/session';
import { loginFailureText } from './loginFailure';

/** Signs a dealer in with e-mail and password, and says why when it fails. */
export function useLogin() {
  const [hasFailed, setFailed] = useState(false);
  const dispatch = useAppDispatch();
  const toasts = useToast();
  const showToast = useBottomToast();
  const formatMessage = useFormatMessage();

  const fail = (text: TextKey) => {
    setFailed(true);
    showToast('warning', formatMessage(text));
  };

  const enter = async (email: string, password: string) => {
    await login(email, password);
    setKeyWithException(USER_EMAIL, email, ExceptionContexts.USER_EMAIL_EXCEPTION);
    trackEvent(EVENTS.EVENT_NAME_LOG_IN, ExceptionContexts.EVENT_NAME_LOG_IN_ERROR, {
      pagetype: EVENTS.PAGE_TYPE_LOGIN_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_LOGIN,
      device_id: getDeviceId(),
    });
    // What an earlier try was told must not stand over the home screen.
    toasts.closeAll();
    dispatch(clearToast());
    dispatch(updateAuthState(true));
  };

  const giveUp = (failure: unknown) => {
    // No half-finished session may survive.
    removeTokens().catch(reportAs(ExceptionContexts.REMOVE_TOKEN_EXCEPTION));
    fail(loginFailureText(failure));
  };

  const [submit, isSubmitting] = useOnce(async (typedEmail: string, password: string) => {
    const email = typedEmail.trim();
    setFailed(false);
    if (!email || !password) {
      fail('login_screen.incorrect_email_password.description');
      return;
    }
    await enter(email, password).catch(giveUp);
  });

  return { submit, isSubmitting, hasFailed };
}
