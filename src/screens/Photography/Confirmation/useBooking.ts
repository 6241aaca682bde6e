import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { useIsLargeLayout } from '#/core/windowSize';
import { useRoutes } from '#/core/routes';
import { resetDetailModal } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { getSpinPhotographyPayload, type PhotographyBookingDetails } from '#/core/utilities';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { getPhotographyOffer, postBooking } from '#/features/photography/photographyApi';
import { resetSpinPhotographyBooking, useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { fetchDealerDetails } from '#/features/session';

/** Sends the booking, once. The confirmation itself tells how that went, whatever the failure. */
export function useBooking(details: PhotographyBookingDetails) {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const { cost, creditsAvailable } = useBookingPrice(details.carsCount);
  const [outcome, setOutcome] = useState<'booked' | 'failed' | 'unanswered'>();

  /** No call lists the bookings, but a booking that was made has been paid for. */
  const isPaid = async () => {
    const { photographyCreditsInfo: now } = await getPhotographyOffer();
    return (cost > 0 && now.creditsAvailable === creditsAvailable - cost) || undefined;
  };
  const [submit, isSubmitting] = useOnce(() =>
    sendOrFind<unknown>(() => postBooking(getSpinPhotographyPayload(details)), isPaid).then(
      () => setOutcome('booked'),
      (failure: unknown) => {
        setOutcome(isUnanswered(failure) ? 'unanswered' : 'failed');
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

/** What the photos of so many cars cost, and what the dealer has. */
export function useBookingPrice({ staticCars, spinCars }: PhotographyBookingDetails['carsCount']) {
  const { creditsAvailable, creditsRequired } = useSpinPhotography().photographyCreditsInfo;
  const costOf = (slug: string, cars = '') => Number(cars) * (creditsRequired[slug] ?? 0);
  return {
    cost:
      costOf(OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY, staticCars) +
      costOf(OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY, spinCars),
    creditsAvailable,
  };
}
