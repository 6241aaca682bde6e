import type { ComponentType } from 'react';
import type { CreditSlugValue } from '#/core/vocabulary';
import type { Listing, ListingStatus } from './listing';

/**
 * What the listings screens call of features that are still to come, under the names that those will have. A control
 * whose flow or menu is missing here is disabled; a widget that is missing leaves no gap. Take an entry off this list
 * by importing the real one in its place.
 */

type Done = (legacyIds: number[]) => void;
type ApplyProduct = (
  done: Done,
  cancelled: () => void,
  listings: Listing[],
  autoApply: (isOn: boolean) => void,
) => void;
type SwitchAutomaticProduct = (done: Done, listings: Listing[]) => void;

export interface CotdQuote {
  requiredCredits?: number;
  totalCredits?: number;
  defaultExpiryDate?: string;
  listingBreakdown?: unknown;
}

/** The product flows of credit-package accounts. */
interface ListingActions {
  premiumListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
  featureListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
  refreshListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
}

/** The product flows of one-package accounts. */
interface OpsListingActions {
  opsPremiumListing: ApplyProduct;
  opsFeatureListing: ApplyProduct;
  opsRefreshListing: ApplyProduct;
  opsAutoRenewalListing: (
    done: Done,
    cancelled: () => void,
    listings: Listing[],
    isFromList?: boolean,
  ) => void;
  opsAutoPremiumListing: SwitchAutomaticProduct;
  opsAutoFeatureListing: SwitchAutomaticProduct;
  opsAutoRefreshListing: SwitchAutomaticProduct;
  opsCotdPopup: (
    book: (quote: CotdQuote, booked: () => void) => void,
    listings: Listing[],
    skipsReload?: boolean,
  ) => void;
}

export const useListingActions = (): Partial<ListingActions> => ({});
export const useOpsListingActions = (): Partial<OpsListingActions> => ({});

type Track = (
  pageType: string,
  pageGroup: string,
  listingIds: string[],
  status: string,
  parameters?: Record<string, string>,
) => void;

/** What dealers do with their listings, as the product analytics are told. */
interface ListingActionsTracker {
  trackPremiumListing: Track;
  trackFeaturedListing: Track;
  trackRefreshedListing: Track;
  trackAutoRenewalListing: Track;
  trackOpAutoVasListing: Track;
  trackOpAutoVasToggleListing: (
    pageType: string,
    pageGroup: string,
    listingIds: string[],
    isOn: boolean,
    parameters?: Record<string, string>,
  ) => void;
}

const track = () => {};

export const useListingActionsTracker = (): ListingActionsTracker => ({
  trackPremiumListing: track,
  trackFeaturedListing: track,
  trackRefreshedListing: track,
  trackAutoRenewalListing: track,
  trackOpAutoVasListing: track,
  trackOpAutoVasToggleListing: track,
});

/** Whether the account has credits left for a product that the listing may have. */
export const useCredits = () => ({
  isActive: (_isAllowed: boolean | undefined, _credit: CreditSlugValue, _status: ListingStatus | undefined) =>
    false,
});

/** The screen that books car-of-the-day days. */
export const isCotdBookingReady: boolean = false;

type Missing<Props> = ComponentType<Props> | undefined;

export const ListingMenu = undefined as Missing<{
  open: boolean;
  setOpen: (open: boolean) => void;
  listing: Listing;
}>;

export const CreditConsumptionDetailsHistory = undefined as Missing<{ objectId: string }>;

export const PerformanceOverview = undefined as Missing<{
  title: string;
  listingId: string;
  graphStyle?: { svgGraphHeight?: number; maxHeight?: number; width?: number };
}>;
