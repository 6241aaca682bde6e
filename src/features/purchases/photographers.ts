import { number } from '@sellvane/platform/readers';
import { CREDITS_CONSUMPTION_HISTORY } from '#/core/addresses';
import { fromServer } from '#/core/format/calendar';
import { generateUrlWithParams, type PhotographyBookingDetails } from '#/core/utilities';
import { creditActions, OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import {
  type CreditConsumptionEntry,
  fetchCreditsConsumptionHistory,
} from '#/features/credits/history/historyApi';
import type { PurchaseKind } from './createPurchases';

const BEGINNING = '2000-01-01 00:00:00.000';

/** The newest come first. No phone's clock decides what is too new to be listed. */
const allPayments = {
  addresses: [
    generateUrlWithParams(CREDITS_CONSUMPTION_HISTORY, {
      from_date: BEGINNING,
      to_date: '2100-01-01 00:00:00.000',
    }),
  ],
  loaded: 0,
};

/** The time of the newest payment. What comes after it was paid later, whoever's clock is wrong. */
export async function fetchNewestPayment(signal: AbortSignal) {
  const { rows } = await fetchCreditsConsumptionHistory(null, allPayments, signal);
  return rows[0]?.created ?? BEGINNING;
}

export type Visit = Pick<PhotographyBookingDetails, 'carsCount' | 'preferredDateTime'>;

/** Each kind of photos is paid by itself, for so many cars. */
function isFor({ carsCount }: Visit, { action, product_slug, metadata }: CreditConsumptionEntry) {
  const cars = {
    [OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY]: carsCount.staticCars,
    [OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY]: carsCount.spinCars,
  }[product_slug ?? ''];
  return action === creditActions.PLACED && Boolean(cars) && number(metadata?.count) === Number(cars);
}

/** The one thing that is bought here. */
export const VISIT = 'visit';

/** No call lists the bookings, but the payments show them. The note of a visit is the time of the newest one before it. */
export const photographers: PurchaseKind<Visit> = {
  async isMade(visit, { notes, chosen }, signal) {
    if (!notes[visit]) throw new Error('Nobody knew the newest payment in time');
    const newestBefore = fromServer(notes[visit]);
    let cursor: typeof allPayments | undefined = allPayments;
    while (cursor) {
      const page = await fetchCreditsConsumptionHistory(null, cursor, signal);
      const later = page.rows.filter(({ created = '' }) => fromServer(created).isAfter(newestBefore));
      if (later.some(payment => isFor(chosen, payment))) return true;
      cursor = later.length === page.rows.length ? page.next : undefined;
    }
    return false;
  },
};
