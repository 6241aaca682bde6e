import { useHydrateUserReducer, useSetTenantInRedux } from 'auction-app-module';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { getAccessToken, getLanguagePreference } from '#/core/storage';
import { resetUserInfoState, updateAuthState, useIsUserLoggedIn } from '#/features/session';

interface SessionCheck {
  /** False until it is known whether a session and a language are stored. */
  isChecked: boolean;
  language: string | undefined;
}

/** Opens the stored session, at the start and again whenever a session begins or ends. */
export function useSessionCheck(): SessionCheck {
  const [check, setCheck] = useState<SessionCheck>({ isChecked: false, language: undefined });
  const isLoggedIn = useIsUserLoggedIn();
  const dispatch = useAppDispatch();
  const restoreAuctionSession = useHydrateUserReducer();
  const setUpAuctionTenant = useSetTenantInRedux();

  const openSession = useEffectEvent(() => {
    if (isLoggedIn) {
      void restoreAuctionSession();
      // After the update screen was skipped, the navigation starts anew within a session.
      if (check.isChecked) return;
    }
    let hasSession = false;
    let language: string | undefined;
    try {
      language = getLanguagePreference();
      hasSession = Boolean(getAccessToken());
    } catch (error) {
      // Without its store the app starts as a guest; a blank screen would help nobody.
      exceptionHandler(ExceptionContexts.APPNAVIGATION_NATIVE, error);
    }
    // Before the first drawing, so that the guest screens never flash for a stored session.
    if (hasSession) dispatch(updateAuthState(true));
    else dispatch(resetUserInfoState());
    setCheck({ isChecked: true, language });
    void setUpAuctionTenant();
  });
  useLayoutEffect(() => openSession(), [isLoggedIn]);

  return check;
}
