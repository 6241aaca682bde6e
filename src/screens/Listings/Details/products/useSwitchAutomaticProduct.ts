/*
 * Turns a listing and one of three flags into a press handler: the flag picks the flow, and its
 * present value decides what is tracked.
 */
import { EVENTS } from '#/core/analytics';
import type { Listing } from '#/features/listings';
import { useOpsListingActions } from '#/features/products/onePackage/useOpsListingActions';
import { useListingActionsTracker } from '#/features/products/useListingActionsTracker';

const flows = {
  is_auto_premium: 'opsAutoPremiumListing',
  is_auto_feature: 'opsAutoFeatureListing',
  is_auto_refresh: 'opsAutoRefreshListing',
} as const;

/** Starts the flow that makes a product apply itself again, or stops that. */
export function useSwitchAutomaticProduct(listing: Listing, flag: keyof typeof flows) {
  const flow = useOpsListingActions()[flows[flag]];
  const { trackOpAutoVasListing } = useListingActionsTracker(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);
  // What the press asks for, so the opposite of the flag: set gives 'disable'; unset, or no
  // products_info, gives 'enable'.
  const status = listing.products_info?.[flag] ? 'disable' : 'enable';
  // Tracking is handed over as a callback, so the flow decides when it runs.
  return () => flow(() => trackOpAutoVasListing([listing.id], status), listing);
}
