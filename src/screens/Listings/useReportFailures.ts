import { useEffect, useEffectEvent } from 'react';
import { ERRORS } from '#/core/client';
import { useApiErrorHandler } from '#/core/session';
import { useAppStore } from '#/core/state/hooks';
import { useErrorToast } from '#/core/state/useErrorToast';
import { useListingsErrorSelector } from '#/features/listings';

/** Tells the dealer of each failed request of the list. */
export function useReportFailures() {
  const { getState } = useAppStore();
  const showError = useErrorToast();
  const { handleError } = useApiErrorHandler();
  const error = useListingsErrorSelector();

  const report = useEffectEvent(() => {
    const { allListings, failedPart } = getState().listingState;
    if (!error || !failedPart) return;
    // A weak signal is no reason to put the crash screen in place of the loaded cars.
    const isHarmless = allListings.length > 0 && error.message?.includes(ERRORS.TIMEOUT);
    handleError(isHarmless ? ERRORS.UNKNOWN : error, showError);
  });
  useEffect(() => report(), [error]);
}
