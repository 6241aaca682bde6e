import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { newSince, whenMade } from '@sellvane/platform/requests/sendOrFind';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { sendOrFind } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { resetDetailModal } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { useToastOfLateSuccess } from '#/core/state/toastState';
import { getSpinPhotographyPayload, type PhotographyBookingDetails } from '#/core/utilities';
import { creditActions, OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { useIsLargeLayout } from '#/core/windowSize';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { fetchCreditsConsumptionHistory } from '#/features/credits/history/historyApi';
import { postBooking } from '#/features/photography/photographyApi';
import { resetSpinPhotographyBooking, useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { fetchDealerDetails } from '#/features/session';

/** Sends the booking, once. The confirmation itself tells how that went, whatever the failure. */
export function useBooking(details: PhotographyBookingDetails) {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const tellLateSuccess = useToastOfLateSuccess();
  const [outcome, setOutcome] = useState<'booked' | 'failed' | 'unanswered'>();
  /** What the photographers come for. When no answer came to an earlier try, that may be what was chosen then. */
  const [booked, setBooked] = useState(details);

  const showCredits = () => {
    void dispatch(fetchDealerDetails());
    dispatch(refreshCreditConsumption(true));
  };
  const [submit, isSubmitting] = useOnce(() => {
    const booking = sendOrFind({
      name: 'photographers',
      send: () => postBooking(getSpinPhotographyPayload(details)).then(() => details),
      search: newSince(() => findPayments(details.carsCount)),
      resultOf: () => details,
      showAnew: showCredits,
    });
    return whenMade(booking, (made, isLater) => {
      setBooked(made);
      setOutcome('booked');
      if (isLater) tellLateSuccess();
    }).catch((failure: unknown) => {
      setOutcome(isUnanswered(failure) ? 'unanswered' : 'failed');
      showCredits();
    });
  });

  /** After a failure the form is still there, as it was filled in. */
  const close = () => {
    dispatch(resetSpinPhotographyBooking());
    if (outcome !== 'booked') return;
    dispatch(resetDetailModal());
    void dispatch(fetchDealerDetails());
    if (!isLarge) routes.goToTab('Account');
  };

  return { outcome, booked, isSubmitting, submit, close };
}

/** No call lists the bookings, but the history of credits does: each kind of photos for so many cars. */
async function findPayments({ staticCars, spinCars }: PhotographyBookingDetails['carsCount']) {
  const { rows } = await fetchCreditsConsumptionHistory(null);
  const countOf = (slug = '') =>
    ({
      [OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY]: Number(staticCars),
      [OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY]: Number(spinCars),
    })[slug];
  return rows
    .filter(({ action, product_slug, metadata }) => {
      const count = countOf(product_slug);
      return action === creditActions.PLACED && count && metadata?.count === count;
    })
    .map(({ product_slug, created }) => ({ product_slug, created }));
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
