/*
 * Turns the rental prices of an ad into tags, in the order in which they arrive and along the
 * direction that the caller chooses. The detail page shows the whole array, a list no more than
 * its beginning. Missing details give a stack without tags.
 */
import { HStack } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { useFormatMessage } from '#/core/texts';
import type { RentalListingDetails } from '../listing';
import { RentalTag } from './RentalTag';

interface RentalPricesBadgesProps {
  rental_details?: RentalListingDetails['details'];
  direction: 'row' | 'column';
  isDetailPage?: boolean;
}

/** A row of the list has room for two prices. */
const IN_LIST = 2;

export function RentalPricesBadges({
  rental_details = [],
  direction,
  isDetailPage,
}: RentalPricesBadgesProps) {
  const formatMessage = useFormatMessage();
  // Of three prices a list keeps the first two, and a single one stays as it is. Each rental_type
  // serves as a React key below, so it must not occur twice.
  const prices = isDetailPage ? rental_details : rental_details.slice(0, IN_LIST);
  return (
    <HStack flexDirection={direction} flexWrap="wrap" space="xs">
      {prices.map(({ rental_type, rental_price, unit }) => (
        <RentalTag
          key={rental_type}
          testId={`rental-${rental_type}`}
          bgColor="$grey50"
          currency={formatMessage('AED')}
          price={currencyFormat(Number(rental_price))}
          unit={`/${unit}`}
        />
      ))}
    </HStack>
  );
}
