import { useOnce } from '@sellvane/platform/requests/useOnce';
import { VStack } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import type { ParamsOf } from '#/core/routes';
import { cancelButton, confirmButton } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { updateListingSpecificProperties } from '#/features/listings';
import { type Booking, BookingRefusal, submitBookingSlot } from '#/features/products/cotd/cotdApi';
import { succeeded, useOutcomeDialog } from '#/features/products/outcome';
import { useOutOfCreditsPopup } from '#/features/products/OutOfCreditsPopup';
import { showAfterFailure, showChange } from '#/features/products/showChange';
import { buy } from '#/features/purchases';
import { DaysMessage } from './DaysMessage';

interface WaysOn {
  /** Called when all days were booked. */
  leave: () => void;
  /** Called when some or all of them were not. */
  chooseAgain: () => void;
}

/** Asks whether the chosen days shall be booked, books them once and tells what became of it. */
export function useBooking({ listing_id, source }: ParamsOf<'CotdBooking'>, { leave, chooseAgain }: WaysOn) {
  const dispatch = useAppDispatch();
  const dialog = useOutcomeDialog();
  const showOutOfCredits = useOutOfCreditsPopup();

  const track = (status: string, value: number) =>
    trackEvent('EVENT_NAME_APPLY_COTD', {
      pagetype: source === 'LPV' ? EVENTS.PAGE_TYPE_LISTINGS_PAGE : EVENTS.PAGE_TYPE_LISTINGS_DETAIL,
      status,
      listing_id,
      name: 'credit_utilizied',
      value,
    });

  const showBooked = (days: string[]) => {
    const properties = { is_cotd_booked: true, cotd_booked_slots: days };
    dispatch(updateListingSpecificProperties({ listing_id, properties }));
  };

  /** Without an answer, the listing's record shows that the days are booked. */
  const tell = (booking: Booking | undefined, days: string[], isEarlier = false) => {
    if (booking?.kind === 'outOfCredits') {
      chooseAgain();
      return showOutOfCredits();
    }
    if (booking?.kind === 'partlyTaken') {
      const bookedDays = days.filter(day => !booking.takenDays.includes(day));
      if (bookedDays.length) showBooked(bookedDays);
      const message = (
        <VStack w="$full" gap="$4">
          {bookedDays.length ? (
            <DaysMessage before={translate('booked_cotd_successfully')} days={bookedDays} after={[]} />
          ) : null}
          <DaysMessage
            before={translate(booking.isBySameAgency ? 'oops_cotd_booking_same_agent' : 'oops_cotd_booking')}
            days={booking.takenDays}
            after={[translate('cotd_plz_try_again')]}
          />
        </VStack>
      );
      return dialog.tell(translate('slot_already_book'), message, chooseAgain);
    }
    showBooked(days);
    if (!isEarlier) return dialog.tellOutcome(succeeded(translate('booked_cotd_successfully')), leave);
    const message = <DaysMessage days={days} after={[translate('first_try_holds')]} />;
    dialog.tell(translate('congratulations'), message, chooseAgain);
  };

  const [book] = useOnce(async (days: string[]) => {
    dialog.wait();
    track(EVENTS.EVENT_ATTRIBUTE_VAS_CONFIRM, days.length);
    try {
      const send = () => submitBookingSlot(listing_id, days);
      const { answer, chosen, isEarlier } = await buy('carOfTheDay', { days }, { [listing_id]: '' }, send);
      tell(answer, chosen.days, isEarlier);
      dispatch(showChange([listing_id]));
    } catch (failure) {
      if (failure instanceof BookingRefusal) tell(failure.booking, days);
      else dialog.tellFailure(failure, ExceptionContexts.VAS_API_EXCEPTION, translate('oops'), chooseAgain);
      dispatch(showAfterFailure(failure, [listing_id]));
    }
  });

  return function submitBookings(days: string[], cost: number) {
    dialog.show(
      translate(days.length > 1 ? 'cotd_schedule_title2' : 'cotd_schedule_title1'),
      <DaysMessage
        days={days}
        after={[
          translate('cotd_credit_consumption_1', { number: `${cost}` }),
          translate('cotd_credit_consumption_2'),
        ]}
      />,
      [
        cancelButton(dialog.closeThen(() => track(EVENTS.EVENT_ATTRIBUTE_VAS_CANCEL, 0))),
        confirmButton(() => void book(days)),
      ],
      'flex-start',
    );
  };
}
