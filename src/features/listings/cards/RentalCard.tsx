import { Box, HStack, VStack } from '#/components/kit';
import { useIsLargeLayout } from '#/core/palette';
import { RentalSpecs } from '#/features/leads/RentalSpecs';
import { useListingByIndexSelector } from '../hooks';
import { CardFrame, type CardProps } from './CardFrame';
import { getProductNameForRentalListing } from './getProductNameForRentalListing';
import { isFlagged } from './isFlagged';
import { ListImage } from './ListImage';
import { ListingStatusBadges } from './ListingStatusBadges';
import { MakeModelTrim } from './MakeModelTrim';
import { RentalBottomInfo } from './RentalBottomInfo';
import { RentalPricesBadges } from './RentalPricesBadges';
import { RentalVASBadges } from './RentalVASBadges';

/** The card of a car for rent. */
export function RentalCard({ listing, visibilityData, ...layout }: CardProps) {
  const { isDetailPage, isOpsPage, isWebListing } = layout;
  const isLarge = useIsLargeLayout();
  const picture = isOpsPage ? 70 : 102;
  return (
    <CardFrame
      legacyId={listing.legacy_id}
      minH={isOpsPage ? 90 : isDetailPage ? 160 : 145}
      pt={isWebListing ? '$1' : '$2'}
      {...layout}
    >
      <HStack space="md">
        <Box w={picture} h={picture} borderRadius="$md" overflow="hidden">
          <ListImage thumbnail={listing.thumbnail} />
          {isFlagged(listing) && !isOpsPage ? (
            <ListingStatusBadges listing_status={listing.status} isReserved={listing.is_reserved} />
          ) : null}
        </Box>
        <VStack flex={1} space="xs">
          {isLarge || isOpsPage ? null : (
            <RentalVASBadges product={getProductNameForRentalListing(listing)} direction="row" />
          )}
          <MakeModelTrim listing={listing} isDetailPage={isDetailPage} visibilityData={visibilityData} />
          <RentalSpecs
            year={listing.year}
            seats={listing.no_of_seats}
            doors={listing.no_of_car_doors}
            luggage={listing.luggage_capacity}
          />
          <RentalPricesBadges
            rental_details={listing.rental_details?.details}
            direction="row"
            isDetailPage={isDetailPage}
          />
        </VStack>
      </HStack>
      {isOpsPage ? null : <RentalBottomInfo listing={listing} isDetailPage={isDetailPage} />}
    </CardFrame>
  );
}

/** The card of the loaded listing at a place in the list. */
export function RentalCardAtIndex({ index, ...card }: Omit<CardProps, 'listing'> & { index: number }) {
  const listing = useListingByIndexSelector(index);
  return listing ? <RentalCard {...card} listing={listing} /> : null;
}
