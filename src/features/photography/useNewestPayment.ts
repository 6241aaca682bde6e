import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { ONE_VISIT, useApiQuery } from '#/core/requests';
import { fetchNewestPayment } from '#/features/purchases';

/** Nobody waits longer before a booking. */
const PATIENCE = 2_000;

/**
 * Reads the time of the newest payment before a booking, by which a booking without an answer is known later. The form asks
 * for it as it opens, and the booking once more, since a colleague may have booked meanwhile. Without an answer in time, the
 * first one holds.
 */
export function useNewestPayment() {
  const { data: known = '', refetch } = useApiQuery({
    queryKey: ['newest-payment'],
    queryFn: ({ signal }) => fetchNewestPayment(signal),
    staleTime: Infinity,
    isQuiet: true,
    ...ONE_VISIT,
  });
  return () =>
    // The form's own question may still be on its way.
    withTimeLimit(refetch({ cancelRefetch: false }), PATIENCE, () => new Error('Too slow')).then(
      ({ data = known }) => data,
      () => known,
    );
}
