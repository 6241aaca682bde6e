import { isRTL } from '@sellvane/platform/mirror';
import { Box } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useIsLargeLayout } from '#/core/windowSize';
import { ListingItem, RentalCard } from '#/features/listings/cards';
import { DeletedAlert } from '#/features/listings/EmptyListings';
import { useIsRentalAgentType } from '#/features/session';
import type { useLeadListing } from './useLeadListing';

/** What stands in for the card is as high as it is on phones: the history below must not jump. Arabic lines are higher. */
const CARD_HEIGHT = isRTL ? 177 : 168;

/** The car that the lead is about. */
export function LeadListing({ listing, isDeleted, isLoading, hasFailed }: ReturnType<typeof useLeadListing>) {
  const isLarge = useIsLargeLayout();
  const Card = useIsRentalAgentType() ? RentalCard : ListingItem;

  if (isDeleted) return <DeletedAlert />;
  if (isLoading) {
    return (
      <Box bg="$white" h={CARD_HEIGHT}>
        <Loader />
      </Box>
    );
  }
  if (hasFailed) return <LoadFailure bg="$white" minH={CARD_HEIGHT} pt="$16" />;
  return listing ? (
    // The card of wide windows keeps its own distance from the edge.
    <Box bg="$white" pt="$2" ps={isLarge ? '$0' : '$4'}>
      <Card listing={listing} noBorder isWebListing isLeadsModule={isLarge} />
    </Box>
  ) : null;
}
