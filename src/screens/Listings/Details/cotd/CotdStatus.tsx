/*
 * Tells where a listing stands with the car of the day, taking the first state that applies:
 * active today, booked, not eligible, or open for booking. Only the last one needs to know about
 * free days, and it ends in a message, a retry or a sentence with the booking link. `Line` gives
 * the texts their common look.
 */
import { BulletLine } from '#/components/BulletLine';
import { Center, Spinner, Text, type TextProps, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { dateLongFormat } from '#/core/format';
import { translate } from '#/core/texts';
import type { Listing } from '#/features/listings';
import { useFreeDay } from '#/features/products/cotd/useFreeDay';
import { useRedirectToBooking } from './useRedirectToBooking';

export function CotdStatus({ listing }: { listing: Listing }) {
  const { is_cotd_active, is_cotd_booked, cotd_booked_slots = [] } = listing;
  // Slots count only while the listing is marked as booked, and a missing list is treated as
  // empty.
  const days = is_cotd_booked ? cotd_booked_slots : [];

  if (is_cotd_active) {
    return (
      <VStack gap="$2">
        <Line>{translate('cotd_active_details')}</Line>
        <BookedDays days={days} isActive />
      </VStack>
    );
  }
  if (days.length) return <BookedDays days={days} />;
  if (!listing.is_cotd_eligible) return <Line>{translate('cotd_not_eligible')}</Line>;
  // The lookup sits in its own component, so its hook does not run for the states above.
  return <FreeDay listing={listing} />;
}

const line = { fontSize: 12, lineHeight: 21, color: '$grey700' } as const;
/**
 * The props come after the defaults, which lets the link replace the grey colour.
 */
const Line = (props: TextProps) => <Text {...line} {...props} />;

/** As high as the line that follows. */
export const Waiting = () => (
  <Center minH={line.lineHeight}>
    <Spinner size="small" />
  </Center>
);

function BookedDays({ days, isActive = false }: { days: string[]; isActive?: boolean }) {
  const [first, ...others] = days;
  // An active listing without further bookings shows just the line drawn above this one.
  if (!first) return null;

  // A single day ends the sentence itself, as '2026-03-12' does in "… on 12 Mar 2026"; two or more
  // become bullets in the order given.
  if (!others.length) {
    const text = isActive ? 'cotd_active_and_upcoming_desc_singular' : 'cotd_upcoming_desc_singular';
    return <Line>{`${translate(text)} ${dateLongFormat(first)}`}</Line>;
  }
  return (
    <VStack>
      <Line>{translate(isActive ? 'cotd_active_and_upcoming_desc' : 'cotd_upcoming_desc')}</Line>
      {days.map(day => (
        <BulletLine key={day} {...line}>
          {dateLongFormat(day)}
        </BulletLine>
      ))}
    </VStack>
  );
}

function FreeDay({ listing }: { listing: Listing }) {
  const { hasFreeDay, isLoading, hasFailed } = useFreeDay(listing);
  if (isLoading) return <Waiting />;
  if (hasFailed) return <LoadFailure />;
  // Only an explicit false rules out a booking; undefined still leads to the offer.
  if (hasFreeDay === false) return <Line>{translate('no_slots_this_week').trim()}</Line>;
  return <BookingOffer listing={listing} />;
}

function BookingOffer({ listing }: { listing: Listing }) {
  // Without the right to book this is undefined: the sentence stays, but its link turns grey,
  // loses the underline and ignores presses.
  const redirectToBooking = useRedirectToBooking(listing);
  return (
    <Line>
      {translate('eligible_book_cotd')}
      <Line
        testID="cotd-link"
        role="link"
        aria-disabled={!redirectToBooking}
        fontFamily="$medium"
        color={redirectToBooking ? '$blue600' : '$grey700'}
        underline={Boolean(redirectToBooking)}
        onPress={redirectToBooking}
      >
        {translate('cotd')}
      </Line>
    </Line>
  );
}
