/*
 * Shows the page of one listing, with pull to refresh and, outside the web, a menu of actions. The
 * parameters come from the route or straight from the props and go to useListingDetails, which
 * gives back the listing, its details and the state of loading. The hooks for the header, the
 * toast and the page view stand before the early return, because hooks must run in the same order
 * on every render, and so they take a listing that may still be undefined.
 */
import { isWeb } from '@sellvane/platform/device';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, RefreshControl, ScrollView } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { type Listing, transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { ListingMenu } from './menu/ListingMenu';
import { RenderListingDetail } from './RenderListingDetail';
import { useDetailHeader } from './useDetailHeader';
import { useListingDetails } from './useListingDetails';

export interface ListingDetailsParams {
  listing_uuid?: string;
  listingInfo?: Listing;
  /** The dealer comes from editing the listing. */
  detailsUpdated?: boolean;
}

interface ListingDetailsProps extends ListingDetailsParams {
  /** Given to a page of the stack. */
  route?: { params?: ListingDetailsParams };
  /** Given to a page in the detail modal, beside its parameters. */
  closeModal?: () => void;
}

/** One of the dealer's own listings. */
export function ListingDetails({ route, closeModal, ...props }: ListingDetailsProps) {
  // Route parameters replace the props as a whole and are not merged with them: where the route
  // has any, listing_uuid and the others are not read from the props.
  const { listing_uuid, listingInfo, detailsUpdated } = route?.params ?? props;
  const filters = useListingsFiltersSelector();
  const { goToTab } = useRoutes();
  const { bottom } = useSafeAreaInsets();
  // In the modal, closing means closeModal. A page of the stack goes to the ListingsScreen tab
  // instead and takes the current filters along as parameters.
  const { listing, details, isLoading, hasFailed, refresh } = useListingDetails({
    listing_uuid,
    listingInfo,
    close: closeModal ?? (() => goToTab('ListingsScreen', transformToParams(filters))),
  });
  // The header only sets this state; the menu that reads it is drawn at the end of the page.
  const [isMenuOpen, setMenuOpen] = useState(false);

  useDetailHeader({
    isReady: listing !== undefined,
    title: listing?.title,
    openMenu: () => setMenuOpen(true),
  });
  useUpdateMessage(detailsUpdated);
  usePageView(listing);

  // A failure takes over the page only while there is no listing. With one, the page stays and the
  // flag goes down to RenderListingDetail.
  if (!listing) return hasFailed ? <LoadFailure mt="$16" /> : <Loader isPage minH={550} />;
  return (
    <ScrollView
      flex={1}
      bg="$grey50"
      showsVerticalScrollIndicator={false}
      // Released at once: the widgets show for themselves what is loading.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
    >
      <Box w="$full" maxWidth={900} alignSelf="center" pt={isWeb ? '$4' : '$0'} pb={bottom + 16}>
        <RenderListingDetail
          listing={listing}
          details={details}
          loadingState={isLoading}
          hasFailed={hasFailed}
        />
      </Box>
      {!isWeb ? <ListingMenu open={isMenuOpen} setOpen={setMenuOpen} listing={listing} /> : null}
    </ScrollView>
  );
}

/**
 * An effect keeps the toast to one for each change of the flag, however often the page renders in
 * between.
 */
function useUpdateMessage(isUpdated = false) {
  const showToast = useShowToast();
  useEffect(() => {
    if (!isUpdated) return;
    showToast('success', 'changes_updated');
  }, [isUpdated, showToast]);
}

/**
 * Reports nothing until there is a listing. The effect hangs on the object and not on its id, so a
 * new object for the same listing reports again.
 */
function usePageView(listing: Listing | undefined) {
  useEffect(() => {
    if (!listing) return;
    trackEvent('EVENT_NAME_PAGE_VIEW', {
      pagetype: EVENTS.PAGE_TYPE_LISTINGS_DETAIL,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
      listing_id: listing.id,
    });
  }, [listing]);
}
