import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { useIsLargeLayout } from '#/core/palette';
import { useRoutes } from '#/core/routes';
import { resetDetailModal } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { getSpinPhotographyPayload, type PhotographyBookingDetails } from '#/core/utilities';
import { postBooking } from '#/features/photography/photographyApi';
import { resetSpinPhotographyBooking } from '#/features/photography/spinPhotographyState';
import { fetchDealerDetails } from '#/features/session';

/** Sends the booking, once. The confirmation itself tells how that went, whatever the failure. */
export function useBooking(details: PhotographyBookingDetails) {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const [outcome, setOutcome] = useState<'booked' | 'failed'>();

  const [submit, isSubmitting] = useOnce(() =>
    postBooking(getSpinPhotographyPayload(details)).then(
      () => setOutcome('booked'),
      (failure: unknown) => {
        setOutcome('failed');
        // Without an answer it may have been booked, and paid, all the same.
        if (isUnanswered(failure)) void dispatch(fetchDealerDetails());
      },
    ),
  );

  /** After a failure the form is still there, as it was filled in. */
  const close = () => {
    dispatch(resetSpinPhotographyBooking());
    if (outcome !== 'booked') return;
    dispatch(resetDetailModal());
    void dispatch(fetchDealerDetails());
    if (!isLarge) routes.goToTab('Account');
  };

  return { outcome, isSubmitting, submit, close };
}
