import { isDrawnByAndroid } from '@sellvane/platform/device';
import { isRTL } from '@sellvane/platform/mirror';
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import type { Booking, BookingExpense } from '../Records/Booking';

type Amount = number | string | undefined;

const DIRHAM = 'درهم';

/** In a field the currency must not turn the line: Android would show the caret at the wrong end of the amount. */
const DIRHAM_IN_FIELD = isDrawnByAndroid ? inOnePiece(DIRHAM) : DIRHAM;

export const getCommaSeperatedValue = (value: Amount) =>
  String(value || 0).replace(/\d+/, whole => whole.replace(/\B(?=(\d{3})+$)/g, ','));

/** The bare number while the tenant's currency is not known. */
export const getFormattedAmount = (amount: Amount, currencyCode: string | undefined) =>
  [isRTL ? DIRHAM : currencyCode, getCommaSeperatedValue(amount)].filter(Boolean).join(' ');

/** The font size of an amount: smaller above a million, as its box does not grow. */
export const getAmountSize = (amount: number | undefined, size: number) =>
  size - 2 * Math.max(0, String(amount ?? 0).length - '1000000'.length);

/** For a field. Undefined for a missing amount and for 0, so that an emptied field stays empty. */
export const getFormattedAmountForNegotiation = (amount: Amount, currencyCode: string | undefined) =>
  amount ? getFormattedAmount(amount, currencyCode).replace(DIRHAM, DIRHAM_IN_FIELD) : undefined;

export const getFormattedMileage = (mileage: Amount) => `${getCommaSeperatedValue(mileage)} KM`;

export const getPriceInfo = (
  booking: Booking,
  currencyCode: string | undefined,
  totalLabel: string,
  highestLabel: string,
) =>
  [
    { name: totalLabel, amount: booking.amount },
    { name: highestLabel, amount: booking.offer?.bid_amount },
  ].flatMap(({ name, amount }, id) =>
    amount ? [{ id, name, value: getFormattedAmount(amount, currencyCode) }] : [],
  );

export const getExpensesInfo = (expenses: BookingExpense[] | undefined, currencyCode: string | undefined) =>
  (expenses ?? []).map(({ name, price }, id) => ({
    id,
    name,
    value: getFormattedAmount(price, currencyCode),
  }));
