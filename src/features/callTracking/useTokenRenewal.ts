import { useEffect } from 'react';
import { refreshToken } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';

const RENEWAL_INTERVAL = 4000;

/** Keeps the stored access token fresh: recordings are fetched past the client, which would renew an expired one. */
export function useTokenRenewal() {
  useEffect(() => {
    // On a slow network they would pile up, and go on long after the screen has gone.
    let isUnderWay = false;
    const timer = setInterval(async () => {
      if (isUnderWay) return;
      isUnderWay = true;
      await refreshToken().catch(reportAs(ExceptionContexts.REFRESH_TOKEN_EXCEPTION));
      isUnderWay = false;
    }, RENEWAL_INTERVAL);
    return () => clearInterval(timer);
  }, []);
}
