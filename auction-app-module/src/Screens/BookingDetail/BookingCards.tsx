/*
 * Stacks the cards of one booking in a scroller, in a fixed order. The amount, the bidder and the
 * payment proof are checked here before their card is mounted; the other cards are always mounted
 * and return null when they get nothing to show. The currency code is read once here for the price
 * and expense lines, while the amount card reads its own.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { StyleSheet } from 'react-native';
import { getExpensesInfo, getPriceInfo } from '../../Helpers/amounts';
import type { Booking } from '../../Records/Booking';
import { useCurrencyCode } from '../../State/hooks';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { useColumn } from '../../Widgets/column';
import { BidderDetailCard } from './BidderDetailCard';
import { BookingAmountCard } from './BookingAmountCard';
import { BookingInformationCard } from './BookingInformationCard';
import { CategoryHorizontalList } from './CategoryHorizontalList';
import { InventoryAndLocationInfoCard } from './InventoryAndLocationInfoCard';
import { PaymentAttachment } from './PaymentAttachment';

/** A card with nothing to say leaves itself out. */
export function BookingCards({ booking }: { booking: Booking }) {
  const currencyCode = useCurrencyCode();
  const { reach, column } = useColumn();
  // The single payment_proof decides whether the proofs appear, but the rows come from
  // payment_proofs, and an empty list there still draws no card. An amount of 0 with an offer of
  // 61500 gives no amount card, yet the price card still has its 'Highest Offer' line.
  return (
    <ScrollView style={reach} contentContainerStyle={[styles.cards, column]}>
      {booking.amount ? <BookingAmountCard amount={booking.amount} /> : null}
      <CategoryHorizontalList booking={booking} />
      {booking.bidder ? <BidderDetailCard {...booking.bidder} /> : null}
      <BookingInformationCard
        heading={translate('BookCar.priceInfo')}
        lines={getPriceInfo(
          booking,
          currencyCode,
          translate('BookCar.totalBookingAmount'),
          translate('BookCar.highestOffer'),
        )}
      />
      <BookingInformationCard
        heading={translate('BookCar.expenseInfo')}
        lines={getExpensesInfo(booking.booking_expenses, currencyCode)}
      />
      <InventoryAndLocationInfoCard booking={booking} />
      {booking.payment_proof ? (
        <PaymentAttachment heading={translate('BookCar.paymentProof')} attachments={booking.payment_proofs} />
      ) : null}
      <PaymentAttachment heading={translate('BookCar.emiratesIDCap')} attachments={booking.documents} />
    </ScrollView>
  );
}

/**
 * The space between cards comes from gap and not from margins, so a card that returns null leaves
 * no hole.
 */
const styles = StyleSheet.create({
  cards: { gap: MetricsSizes.regular, padding: MetricsSizes.large },
});
