import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { textOfNoAnswer } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { resetDetailModal } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts';
import { getSpinPhotographyPayload, type PhotographyBookingDetails } from '#/core/utilities';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { type LocationsQuery, MODE_TYPE, postBooking } from '#/features/photography/photographyApi';
import {
  fetchPhotographyBookingData,
  resetSpinPhotographyBooking,
  useSpinPhotography,
} from '#/features/photography/spinPhotographyState';
import { useNewestPayment } from '#/features/photography/useNewestPayment';
import { showAfterFailure, showChange } from '#/features/products/showChange';
import { buy, VISIT } from '#/features/purchases';

type Slot = PhotographyBookingDetails['preferredDateTime'];

/** What became of a booking. */
type Outcome =
  /** An earlier try may have been booked, and for another time. */
  { isBooked: true; isEarlier?: boolean; slot: Slot } | { isBooked: false; text?: TextKey };

/** Sends the booking, once. The confirmation itself tells how that went, whatever the failure. */
export function useBooking(details: PhotographyBookingDetails) {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const readNewestPayment = useNewestPayment();
  const [outcome, setOutcome] = useState<Outcome>();

  const [submit, isSubmitting] = useOnce(async () => {
    const { carsCount, preferredDateTime } = details;
    try {
      const { chosen, isEarlier } = await buy(
        'photographers',
        { carsCount, preferredDateTime },
        { [VISIT]: await readNewestPayment() },
        () => postBooking(getSpinPhotographyPayload(details)),
      );
      setOutcome({ isBooked: true, isEarlier, slot: chosen.preferredDateTime });
    } catch (failure) {
      setOutcome({ isBooked: false, text: textOfNoAnswer(failure) });
      dispatch(showAfterFailure(failure));
      // Somebody else may have taken the slot.
      if (kindOf(failure) === 'refused') void dispatch(fetchPhotographyBookingData(whereOf(details)));
    }
  });

  /** After a failure the form is still there, as it was filled in. */
  const close = () => {
    dispatch(resetSpinPhotographyBooking());
    if (!outcome?.isBooked) return;
    dispatch(resetDetailModal());
    dispatch(showChange());
    // Also in a wide window: a tablet may have been turned since the form was opened as a screen.
    routes.goToTab('Account');
  };

  return { outcome, isSubmitting, submit, close };
}

const whereOf = ({ location: { branch, showroomCity } }: PhotographyBookingDetails): LocationsQuery =>
  branch ? { mode: MODE_TYPE.BRANCH } : { mode: MODE_TYPE.SHOWROOM, city: showroomCity?.[0]?.key };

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
