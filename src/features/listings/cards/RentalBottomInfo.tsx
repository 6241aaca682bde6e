/*
 * Stacks the dates of a rental ad, which appear on the detail page only, above its expiry line,
 * which checks for itself whether it has something to show.
 */
import { VStack } from '#/components/kit';
import type { CardProps } from './CardFrame';
import { DateInfo } from './DateInfo';
import { ExpiryInfo } from './ExpiryInfo';

export function RentalBottomInfo({ listing, isDetailPage }: Pick<CardProps, 'listing' | 'isDetailPage'>) {
  return (
    <VStack>
      {isDetailPage ? (
        <DateInfo posted_at={listing.posted_at} refreshed_at={listing.refreshed_at} color="$grey400" />
      ) : null}
      <ExpiryInfo listing={listing} iconColor="grey500" fontColor="$grey400" />
    </VStack>
  );
}
