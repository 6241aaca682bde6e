/*
 * Gives pages a single function to apply premium, featured or refresh to listings. It looks up the
 * names of the matching methods in flows, wraps the callbacks so that confirming and cancelling
 * are tracked, and starts the flow that fits the account's package.
 */
import { type EventParams, EVENTS } from '#/core/analytics';
import type { Listing } from '#/features/listings';
import { useWithDetails } from '#/features/session';
import { useListingActions } from './actions/useListingActions';
import { useOpsListingActions } from './onePackage/useOpsListingActions';
import type { Boost } from './products';
import { type PageType, productSelection, useListingActionsTracker } from './useListingActionsTracker';
import type { OnConfirmed } from './useListingChanges';

/**
 * The keys must cover each Boost, and the values must be names of methods on the two action hooks
 * and the tracker. With `as const` the compiler checks them where they are looked up.
 */
const flows = {
  premium: { flow: 'premiumListing', opsFlow: 'opsPremiumListing', track: 'trackPremiumListing' },
  featured: { flow: 'featureListing', opsFlow: 'opsFeatureListing', track: 'trackFeaturedListing' },
  refresh: { flow: 'refreshListing', opsFlow: 'opsRefreshListing', track: 'trackRefreshedListing' },
} as const;

interface Options {
  onApplied?: OnConfirmed;
  /** Goes with the events of confirming and cancelling. */
  eventParams?: EventParams;
}

/** Buys a product in the way of the account's package, and reports what the dealer decides. */
export function useApplyProduct(page: PageType) {
  const withDetails = useWithDetails();
  const actions = useListingActions();
  const opsActions = useOpsListingActions();
  const tracker = useListingActionsTracker(page);
  const isFromList = page === EVENTS.PAGE_TYPE_LISTINGS_PAGE;

  return function applyProduct(
    product: Boost,
    listings: Listing[],
    { onApplied, eventParams }: Options = {},
  ) {
    const { flow, opsFlow, track } = flows[product];
    const ids = listings.map(({ id }) => id);
    const cancelled = () => tracker[track](ids, 'cancel', eventParams);
    // The event names all listings that were chosen, by id, while onApplied gets the legacy ids of
    // those that were done. With three chosen and two done, three are tracked and two handed on.
    const done = (doneIds: number[]) => {
      tracker[track](ids, 'confirm', eventParams);
      onApplied?.(doneIds);
    };
    const section = isFromList ? EVENTS.PAGE_SECTION_SELECT_MODE : 'boost_listing';
    const toggled = (isOn: boolean) =>
      tracker.trackOpAutoVasToggleListing(ids, isOn, productSelection(product, section));
    // The package decides the flow, so the choice waits in this callback for the account's
    // details. Only the one-package flow takes toggled.
    void withDetails(({ isOnePackage }) =>
      isOnePackage
        ? opsActions[opsFlow](done, cancelled, listings, toggled)
        : actions[flow](done, cancelled, listings),
    );
  };
}
