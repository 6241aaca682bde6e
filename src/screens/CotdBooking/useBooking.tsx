import { whenMade } from '@sellvane/platform/requests/sendOrFind';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import type { ParamsOf } from '#/core/routes';
import { cancelButton, confirmButton } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { reloadListings, updateListingSpecificProperties } from '#/features/listings';
import { changeListings } from '#/features/products/changeListings';
import { type Booking, submitBookingSlot } from '#/features/products/cotd/cotdApi';
import { succeeded, useOutcomeDialog } from '#/features/products/outcome';
import { useOutOfCreditsPopup } from '#/features/products/OutOfCreditsPopup';
import { fetchDealerDetails } from '#/features/session';
import { DaysMessage } from './DaysMessage';

interface WaysOn {
  /** Called when all days were booked. */
  leave: () => void;
  /** Called when some or all of them were not. */
  chooseAgain: () => void;
  /** Asks again which days are free. */
  reloadDays: () => void;
}

/** Without an answer to an earlier try, its days are booked, and not the ones that were chosen last. */
interface Answered {
  booking: Booking;
  days: string[];
}

/** Asks whether the chosen days shall be booked, books them once and tells what became of it. */
export function useBooking(
  { listing_id, source }: ParamsOf<'CotdBooking'>,
  { leave, chooseAgain, reloadDays }: WaysOn,
) {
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

  const tell = ({ booking, days }: Answered, chosen: string[], isLater: boolean) => {
    void dispatch(fetchDealerDetails());
    dispatch(refreshCreditConsumption(true));

    if (booking.kind === 'partlyTaken') {
      // The other days were booked, and paid.
      void dispatch(reloadListings([listing_id]));
      const message = (
        <DaysMessage
          before={translate(booking.isBySameAgency ? 'oops_cotd_booking_same_agent' : 'oops_cotd_booking')}
          days={booking.takenDays}
          after={[translate('cotd_plz_try_again')]}
        />
      );
      return dialog.tell(translate('slot_already_book'), message, chooseAgain);
    }
    if (booking.kind === 'outOfCredits') {
      chooseAgain();
      return showOutOfCredits();
    }

    const properties = { is_cotd_booked: true, cotd_booked_slots: days };
    dispatch(updateListingSpecificProperties({ listing_id, properties }));
    const outcome = succeeded(translate('booked_cotd_successfully'));
    if (isLater) return dialog.tellLateOutcome(outcome, leave);
    if (days === chosen) return dialog.tellOutcome(outcome, leave);
    const message = <DaysMessage before={translate('first_try_holds')} days={days} after={[]} />;
    dialog.tell(translate('congratulations'), message, chooseAgain);
  };

  const [book] = useOnce((days: string[]) => {
    dialog.wait();
    track(EVENTS.EVENT_ATTRIBUTE_VAS_CONFIRM, days.length);
    const change = changeListings([{ id: listing_id }], {
      name: 'cotd',
      send: async (): Promise<Answered> => ({ booking: await submitBookingSlot(listing_id, days), days }),
      tracesIn: listing => days.filter(day => listing?.cotd_booked_slots?.includes(day)),
      resultOf: changed => {
        const takenDays = days.filter(day => changed.every(({ trace }) => trace !== day));
        // Those that the listing has had before are its own agency's.
        const isBySameAgency = takenDays.every(day => changed[0]?.record?.cotd_booked_slots?.includes(day));
        const booking: Booking = takenDays.length
          ? { kind: 'partlyTaken', takenDays, isBySameAgency }
          : { kind: 'booked' };
        return { booking, days };
      },
      showAnew: reloadDays,
    });
    return whenMade(dispatch(change), (answered, isLater) => tell(answered, days, isLater)).catch(
      (failure: unknown) =>
        dialog.tellFailure(failure, ExceptionContexts.VAS_API_EXCEPTION, translate('oops'), chooseAgain),
    );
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
