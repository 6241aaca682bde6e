import { EVENTS } from '#/core/analytics';
import type { Listing } from '#/features/listings';
import { useListingActionsTracker, useOpsListingActions } from '#/features/listings/pending';

const flows = {
  is_auto_premium: 'opsAutoPremiumListing',
  is_auto_feature: 'opsAutoFeatureListing',
  is_auto_refresh: 'opsAutoRefreshListing',
} as const;

/** Starts the flow that makes a product apply itself again, or stops that. */
export function useSwitchAutomaticProduct(listing: Listing, flag: keyof typeof flows) {
  const flow = useOpsListingActions()[flows[flag]];
  const { trackOpAutoVasListing } = useListingActionsTracker();
  if (!flow) return undefined;

  return () => {
    // The flow changes the listing before it reports.
    const status = listing.products_info?.[flag] ? 'disable' : 'enable';
    flow(
      () =>
        trackOpAutoVasListing(
          EVENTS.PAGE_TYPE_LISTINGS_DETAIL,
          EVENTS.PAGE_GROUP_MY_LISTINGS,
          [listing.id],
          status,
        ),
      [listing],
    );
  };
}
