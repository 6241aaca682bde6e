/*
 * Chooses between two pages by the listing's status: a live listing gets its card and the product
 * widgets, any other its card and a status notice. Two versions of the listing run through both:
 * `listing` is at hand from the start, while `details` arrives with the load. Widgets that depend
 * on the loaded record take `details` and have to cope with undefined. A failed load adds a notice
 * to the card.
 */
import { VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { ScreenContextProvider } from '#/components/ScreenContextProvider';
import { isProductHistoryEnabled } from '#/core/remoteConfig';
import { CreditConsumptionDetailsHistory } from '#/features/credits/history/CreditConsumptionDetailsHistory';
import { type Listing, LISTING_STATUS } from '#/features/listings';
import { ListingItem, RentalCard } from '#/features/listings/cards';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';
import { CotdVisibility } from './cotd/CotdVisibility';
import { ListingProductHistory } from './history/ListingProductHistory';
import { Performance } from './Performance';
import { AutoVASCards } from './products/AutoVASCards';
import { RenderStatusBlocker } from './status/RenderStatusBlocker';
import { ListingVisibility } from './visibility/ListingVisibility';
import { ViewPost } from './visibility/ViewPost';

interface RenderListingDetailProps {
  listing: Listing;
  /** The loaded record, which the product flows change. Missing while it loads. */
  details: Listing | undefined;
  loadingState: boolean;
  /** The record could not be loaded: only what the list knew can be shown. */
  hasFailed: boolean;
}

export function RenderListingDetail(props: RenderListingDetailProps) {
  // The status is compared in lower case, and a listing without one counts as stopped.
  return props.listing.status?.toLowerCase() === LISTING_STATUS.LIVE ? (
    <LiveListing {...props} />
  ) : (
    <StoppedListing {...props} />
  );
}

function StoppedListing({ listing, loadingState, hasFailed }: RenderListingDetailProps) {
  const isRentalAgent = useIsRentalAgentType();
  // The empty default lets `status.toLowerCase()` below run when the status is undefined.
  const { status = '', rejected_reason_code, expiry_date, expires_on } = listing;
  // The rejection code is passed as text: 7 becomes '7', and null or undefined becomes ''. An
  // empty `expiry_date` gives way to `expires_on`, because `||` skips empty text as well as
  // missing values.
  return (
    <VStack gap="$2">
      {isRentalAgent ? (
        <RentalCard listing={listing} noBorder isDetailPage />
      ) : (
        <ListingItem listing={listing} noBorder />
      )}
      <RenderStatusBlocker
        status={status.toLowerCase()}
        rejectedReasonCode={`${rejected_reason_code ?? ''}`}
        lastStatusChange={expiry_date || expires_on}
        refreshing={loadingState}
      />
      {hasFailed ? <LoadFailure /> : null}
    </VStack>
  );
}

function LiveListing({ listing, details, loadingState, hasFailed }: RenderListingDetailProps) {
  const isRentalAgent = useIsRentalAgentType();
  const isOnePackageUser = useIsOnePackageUser();
  // Dealers with one package do not get the product history even where the remote setting enables
  // it; the credit history below can take its place.
  const hasProductHistory = isProductHistoryEnabled() === 'enabled' && !isOnePackageUser;
  const card = isRentalAgent ? (
    <RentalCard listing={listing} isDetailPage />
  ) : (
    <ListingItem listing={listing} isDetailPage />
  );
  // Returning here leaves out all the widgets, so none of them keeps waiting for a record that did
  // not come.
  if (hasFailed) {
    return (
      <>
        {card}
        <LoadFailure mt="$8" />
      </>
    );
  }
  // The card, the post link and the visibility widget draw from `listing` at once, while the
  // others fill in when `details` arrives. The two histories exclude each other, and without an
  // `object_id` the credit history is left out as well.
  return (
    <ScreenContextProvider>
      <VStack gap="$2">
        {card}
        {listing.listing_url ? <ViewPost url={listing.listing_url} /> : null}
        {isOnePackageUser ? <AutoVASCards listing={details} /> : null}
      </VStack>
      {isRentalAgent ? null : (
        <>
          <CotdVisibility listing={details} loading={loadingState} />
          <ListingVisibility listing={listing} />
        </>
      )}
      {hasProductHistory ? (
        <ListingProductHistory listing_uuid={listing.id} />
      ) : listing.object_id ? (
        <CreditConsumptionDetailsHistory objectId={listing.object_id} isWaiting={!details} />
      ) : null}
      <Performance listing={details} />
    </ScreenContextProvider>
  );
}
