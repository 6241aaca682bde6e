/*
 * Lays out a car for rent inside the shared frame: picture and status badge, product, name, specs
 * and prices, with dates and expiry underneath. The layout flags set the sizes, choose the parts
 * and then go on to the frame. The compact form keeps name, specs and prices but loses the badge,
 * the product and the bottom part. As with cars for sale, a wrapper draws the card from an index
 * alone.
 */
import { Box, HStack, VStack } from '#/components/kit';
import { useIsLargeLayout } from '#/core/windowSize';
import { RentalSpecs } from '#/features/leads/RentalSpecs';
import { useListingByIndexSelector } from '../hooks';
import { getProductNameForRentalListing, isFlagged } from '../listing';
import { CardFrame, type CardProps } from './CardFrame';
import { DateInfo } from './DateInfo';
import { ExpiryInfo } from './ExpiryInfo';
import { ListImage } from './ListImage';
import { ListingStatusBadges } from './ListingStatusBadges';
import { MakeModelTrim } from './MakeModelTrim';
import { RentalPricesBadges, RentalVASBadges } from './RentalVASBadges';

/** The card of a car for rent. */
export function RentalCard({ listing, visibilityData, ...layout }: CardProps) {
  // These flags also stay in layout, because the frame needs them for its borders and paddings.
  const { isDetailPage, isOpsPage, isWebListing } = layout;
  // The window size decides about the product label alone: it appears on a small layout outside
  // the compact form. The picture has the same size in both layouts.
  const isLarge = useIsLargeLayout();
  const picture = isOpsPage ? 70 : 102;
  // The compact form is tested first, so it has a minimum of 90 even when isDetailPage is set as
  // well. Otherwise the detail page gets 160 and a row of the list 145.
  return (
    <CardFrame
      legacyId={listing.legacy_id}
      minH={isOpsPage ? 90 : isDetailPage ? 160 : 145}
      pt={isWebListing ? '$1' : '$2'}
      {...layout}
    >
      <HStack gap="$3">
        <Box w={picture} h={picture} borderRadius="$md" overflow="hidden">
          <ListImage thumbnail={listing.thumbnail} />
          {isFlagged(listing) && !isOpsPage ? (
            <ListingStatusBadges listing_status={listing.status} isReserved={listing.is_reserved} />
          ) : null}
        </Box>
        <VStack flex={1} gap="$1">
          {isLarge || isOpsPage ? null : (
            <RentalVASBadges product={getProductNameForRentalListing(listing)} />
          )}
          <MakeModelTrim listing={listing} isDetailPage={isDetailPage} visibilityData={visibilityData} />
          <RentalSpecs
            year={listing.year}
            seats={listing.no_of_seats}
            doors={listing.no_of_car_doors}
            luggage={listing.luggage_capacity}
          />
          <RentalPricesBadges rental_details={listing.rental_details?.details} isDetailPage={isDetailPage} />
        </VStack>
      </HStack>
      {isOpsPage ? null : <RentalBottomInfo listing={listing} isDetailPage={isDetailPage} />}
    </CardFrame>
  );
}

/** The card of the loaded listing at a place in the list. */
export function RentalCardAtIndex({ index, ...card }: Omit<CardProps, 'listing'> & { index: number }) {
  // Without a listing at this index nothing is drawn, so RentalCard can rely on having one.
  const listing = useListingByIndexSelector(index);
  return listing ? <RentalCard {...card} listing={listing} /> : null;
}

/**
 * The upper padding belongs to the dates. Off the detail page they are left out and the padding
 * goes with them; the expiry text brings a small margin of its own.
 */
export function RentalBottomInfo({ listing, isDetailPage }: Pick<CardProps, 'listing' | 'isDetailPage'>) {
  return (
    <VStack pt={isDetailPage ? '$2' : '$0'}>
      {isDetailPage ? (
        <DateInfo posted_at={listing.posted_at} refreshed_at={listing.refreshed_at} color="$grey400" />
      ) : null}
      <ExpiryInfo listing={listing} iconColor="grey500" fontColor="$grey400" />
    </VStack>
  );
}
