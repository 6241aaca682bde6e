/*
 * Takes one login from the typed values to an open session or a toast. submit checks the input,
 * then enter logs in, stores the e-mail and opens the session; whatever enter throws ends in
 * giveUp.
 */
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useEffect, useState } from 'react';
import { EVENTS, trackEvent } from '#/core/analytics';
import { giveUpSignIn, login } from '#/core/client';
import { getDeviceId } from '#/core/deviceId';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { removeTokens, saveUserEmail } from '#/core/storage';
import type { TextKey } from '#/core/texts';
import { useEnterSession } from '#/features/session';
import { loginFailureText } from './loginFailure';

/** Signs a dealer in with e-mail and password, and says why when it fails. */
export function useLogin() {
  const [hasFailed, setFailed] = useState(false);
  const enterSession = useEnterSession();
  const showToast = useShowToast();
  const closeToast = useCloseToast();

  // Returns giveUpSignIn as the cleanup without calling it, so it runs when the screen unmounts.
  useEffect(() => giveUpSignIn, []);

  const fail = (text: TextKey) => {
    setFailed(true);
    showToast('warning', text, 'bottom');
  };

  const enter = async (email: string, password: string) => {
    await login(email, password);
    saveUserEmail(email);
    // Not awaited: a slow device id does not delay the session, and a failing one is reported
    // instead of undoing the login.
    getDeviceId()
      .then(device_id =>
        trackEvent('EVENT_NAME_LOG_IN', {
          pagetype: EVENTS.PAGE_TYPE_LOGIN_PAGE,
          pagegroup: EVENTS.PAGE_GROUP_LOGIN,
          device_id,
        }),
      )
      .catch(reportAs(ExceptionContexts.EVENT_NAME_LOG_IN_ERROR));
    enterSession();
  };

  const giveUp = (failure: unknown) => {
    // Must come before removeTokens: a late failure belongs to a login already left, and the
    // tokens stored by now may be those of a newer session.
    if (isLate(failure)) return;
    // No half-finished session may survive.
    removeTokens();
    fail(loginFailureText(failure));
  };

  const [submit, isSubmitting] = useOnce(async (typedEmail: string, password: string) => {
    // Only the e-mail is trimmed; spaces in a password count.
    const email = typedEmail.trim();
    setFailed(false);
    if (!email || !password) {
      fail('login_screen.incorrect_email_password.description');
      return;
    }
    closeToast();
    await enter(email, password).catch(giveUp);
  });

  return { submit, isSubmitting, hasFailed };
}
