/*
 * Holds the order of the booking's steps and the conditions for moving on. changeStep changes
 * nothing itself: it returns the next step, the events to track and whether the formats are to be
 * checked, and goToStep in useBooking carries that out.
 */
import {
  QJA_DELIVERY_OPTION,
  QJA_PROCEED_TO_DELIVERY,
  QJA_PROCEED_TO_PAY,
  QJA_TAP_SERVICE,
} from '../../Analytics/events';
import { type BookingForm, checkFormat } from './bookingForm';
import { carDeliveryFieldsValidation, carPaymentFieldsValidation } from './rules';

export const FEES = 1;
export const DELIVERY = 2;
export const PAYMENT = 3;

export const canProceed = (step: number, form: BookingForm) =>
  step === FEES || (step === DELIVERY ? carDeliveryFieldsValidation(form) : carPaymentFieldsValidation(form));

/** Where a wish for the step `target` leads, and what happens on the way. No step can be skipped. */
export function changeStep(step: number, target: number, form: BookingForm) {
  const to = (next: number, events: string[] = [], checksFormat = false) => ({
    step: next,
    events,
    checksFormat,
  });
  if (target < step) return to(target);
  // Payment is the last step, so from there only the way back is open. A wish for payment while on
  // the fees, 3 > 1 + 1, also stays put.
  if (step === PAYMENT || target > step + 1 || (target > step && !canProceed(step, form))) return to(step);
  if (step === FEES) {
    const hasServices = form.selectedAdditionalValues.length > 0;
    return to(target, [QJA_PROCEED_TO_DELIVERY, ...(hasServices ? [QJA_TAP_SERVICE] : [])]);
  }
  const { emailError, phoneError } = checkFormat(form);
  // A wrong email or phone keeps the step, yet the events and the check still go out.
  return to(emailError || phoneError ? step : target, [QJA_PROCEED_TO_PAY, QJA_DELIVERY_OPTION], true);
}
