import { useNavigation } from '@react-navigation/native';
import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { refreshToken } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';

const RENEWAL_INTERVAL = 4000;

/**
 * Keeps the stored access token fresh while the user looks at the screen: recordings are fetched past the client, which
 * would renew an expired one.
 */
export function useTokenRenewal() {
  const navigation = useNavigation();
  const returns = useReturns();
  const isLookedAt = useEffectEvent(() => AppState.currentState !== 'background' && navigation.isFocused());

  useEffect(() => {
    // On a slow network they would pile up, and go on long after the screen has gone.
    let isUnderWay = false;
    const renew = async () => {
      if (isUnderWay || !isLookedAt()) return;
      isUnderWay = true;
      await refreshToken().catch(reportAs(ExceptionContexts.REFRESH_TOKEN_EXCEPTION));
      isUnderWay = false;
    };
    // Whoever comes back may play a recording at once.
    if (returns > 0) void renew();
    const timer = setInterval(() => void renew(), RENEWAL_INTERVAL);
    return () => clearInterval(timer);
  }, [returns]);
}
