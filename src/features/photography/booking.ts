import type { ChangeKind, Trace } from '@sellvane/platform/requests/changes';
import { CREDITS_CONSUMPTION_HISTORY } from '#/core/addresses';
import { change } from '#/core/client';
import {
  generateUrlWithParams,
  getSpinPhotographyPayload,
  type PhotographyBookingDetails,
} from '#/core/utilities';
import { creditActions, OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import {
  type CreditConsumptionEntry,
  fetchCreditsConsumptionHistory,
} from '#/features/credits/history/historyApi';
import { postBooking } from './photographyApi';

/** The newest come first. No phone's clock decides what is too new to be listed. */
const ALL_CREDITS = generateUrlWithParams(CREDITS_CONSUMPTION_HISTORY, {
  from_date: '2000-01-01 00:00:00.000',
  to_date: '2100-01-01 00:00:00.000',
});

type Visit = Pick<PhotographyBookingDetails, 'carsCount' | 'preferredDateTime'>;

/**
 * No call lists the bookings, but the history of credits does: each kind of photos for so many cars. The slot does not
 * count: who tries again with another one learns first whether the earlier visit was booked.
 */
export const bookingPhotographers: ChangeKind<Visit, Trace & CreditConsumptionEntry, void> = {
  name: 'photographers',
  async look() {
    const { rows } = await fetchCreditsConsumptionHistory(null, { addresses: [ALL_CREDITS], loaded: 0 });
    return rows
      .filter(({ action }) => action === creditActions.PLACED)
      .map(payment => ({ ...payment, id: `${payment.product_slug} ${payment.created}` }));
  },
  isAsChosen({ product_slug, metadata }, { carsCount: { staticCars, spinCars } }) {
    const cars = {
      [OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY]: staticCars,
      [OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY]: spinCars,
    }[product_slug ?? ''];
    return Boolean(cars) && metadata?.count === Number(cars);
  },
  mustBeNew: true,
  isSlow: true,
};

/** Books photographers. Resolves with the visit that was booked, which may be that of an earlier try. */
export const bookPhotographers = (details: PhotographyBookingDetails) => {
  const { carsCount, preferredDateTime } = details;
  return change(bookingPhotographers, { carsCount, preferredDateTime }, () =>
    postBooking(getSpinPhotographyPayload(details)),
  );
};
