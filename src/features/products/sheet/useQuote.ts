/*
 * Asks for the price of a product for the given listings and hands it to the sheet, or undefined
 * until it is there. A failure is reported and closes the sheet from an effect.
 */
import { useEffect } from 'react';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import { fetchOpsVasCreditInfo, type OpsCreditsData } from '../onePackage/quoteApi';
import { closeOpsDialog, type OpsVasPayload } from '../opsDialogState';
import { useMayLackRight } from '../useMayLackRight';

const NOTHING_TO_PAY: OpsCreditsData = { requiredCredits: 0, totalCredits: 0, listingBreakdown: [] };

/** The price, asked afresh for each sheet; nothing while it is awaited. A sheet whose quote fails closes. */
export function useQuote({ productSlug, listings, isDisableFlow }: OpsVasPayload) {
  const dispatch = useAppDispatch();
  const mayLackRight = useMayLackRight();
  const { data, error, isFetchedAfterMount } = useApiQuery({
    queryKey: ['credit-quote', productSlug, listings.map(({ legacy_id }) => legacy_id)],
    // The signal lets the query abort a request that is no longer wanted.
    queryFn: ({ signal }) => fetchOpsVasCreditInfo(productSlug, listings, signal).catch(mayLackRight),
    enabled: !isDisableFlow,
    ...ONE_VISIT,
  });

  useEffect(() => {
    if (!error) return;
    exceptionHandler(ExceptionContexts.FETCH_CREDITS_INFO_EXCEPTION, error);
    dispatch(closeOpsDialog());
  }, [error, dispatch]);

  // Stands after the hooks, which must run on every render. The query is disabled in this flow, so
  // waiting for its data would never end.
  if (isDisableFlow) return NOTHING_TO_PAY;
  // Data cached by an earlier sheet does not count, since credits may have changed meanwhile.
  return isFetchedAfterMount && !error ? data : undefined;
}
