/*
 * Lays out a car for sale inside the shared frame: picture and status badge, then name, year,
 * mileage and price, then the dates underneath. The layout flags travel on to the frame and also
 * decide here what is drawn; the compact form drops the badge, the products and the dates. A list
 * may pass just an index, for which a wrapper finds the listing and draws the same card.
 */
import { Box, HStack, VStack } from '#/components/kit';
import { useIsLargeLayout } from '#/core/windowSize';
import { useListingByIndexSelector } from '../hooks';
import { isFlagged, type Listing } from '../listing';
import { CardFrame, type CardProps } from './CardFrame';
import { DateInfo } from './DateInfo';
import { ExpiryInfo } from './ExpiryInfo';
import { ListImage } from './ListImage';
import { ListingStatusBadges, ListingVASBadges } from './ListingStatusBadges';
import { MakeModelTrim } from './MakeModelTrim';
import { Price, YearKiloMeter } from './YearKiloMeter';

interface ListingItemProps extends CardProps {
  /** The height of the list's rows. */
  listingLayout?: number;
}

/** The card of a car for sale. */
export function ListingItem({ listing, visibilityData, listingLayout, ...layout }: ListingItemProps) {
  // Read from layout without being taken out of it, so that the spread below still hands them to
  // CardFrame.
  const { isDetailPage, isOpsPage, isLeadsModule } = layout;
  const isLarge = useIsLargeLayout();
  // The compact form wins over the window size: it is 62 by 62 on a large layout too.
  const picture = isOpsPage ? compactPicture : isLarge ? widePicture : squarePicture;
  // A large layout leaves the product tags out unless the card stands in the leads module. The
  // compact form has none in either case.
  const showsProducts = !isOpsPage && (!isLarge || isLeadsModule);
  return (
    <CardFrame legacyId={listing.legacy_id} minH={listingLayout} {...layout}>
      <HStack gap="$3">
        <Box {...picture} borderRadius="$md" overflow="hidden">
          <ListImage thumbnail={listing.thumbnail} />
          {isFlagged(listing) && !isOpsPage ? (
            <ListingStatusBadges listing_status={listing.status} isReserved={listing.is_reserved} />
          ) : null}
        </Box>
        <VStack flex={1} justifyContent="space-between" gap={2}>
          <MakeModelTrim listing={listing} isDetailPage={isDetailPage} visibilityData={visibilityData} />
          <YearKiloMeter year={listing.year} kilometers={listing.kilometers} />
          <Price price={listing.price} />
          {showsProducts ? (
            <ListingVASBadges
              premium={listing.is_premium}
              featured={listing.is_featured}
              cotd_active={listing.is_cotd_active}
              cotd_booked={listing.is_cotd_booked}
            />
          ) : null}
        </VStack>
      </HStack>
      {isOpsPage ? null : <BottomInfo listing={listing} />}
    </CardFrame>
  );
}

/**
 * These sizes stand below the component that uses them. That works because they are read while
 * rendering, after the module has been evaluated.
 */
const compactPicture = { w: 62, h: 62 };
/**
 * Four to three, since 148 / 111 is 1.33; the other two shapes are square.
 */
const widePicture = { w: 148, h: 111 };
const squarePicture = { w: '$24', h: '$24' } as const;

/** The card of the loaded listing at a place in the list. */
export function ListingItemAtIndex({
  index,
  ...card
}: Omit<ListingItemProps, 'listing'> & { index: number }) {
  // There may be no listing at this index, and then the row draws nothing. The other props reach
  // the card unchanged.
  const listing = useListingByIndexSelector(index);
  return listing ? <ListingItem {...card} listing={listing} /> : null;
}

export function BottomInfo({ listing }: { listing: Listing }) {
  return (
    <>
      <DateInfo posted_at={listing.posted_at} refreshed_at={listing.refreshed_at} mt="$2" />
      <ExpiryInfo listing={listing} iconColor="singletonsBlack" />
    </>
  );
}
