/*
 * Builds the functions that report actions on listings, bound to one page. Small factories fix the
 * action and shape the arguments for products, rows and switches; send then adds the page and its
 * group and passes the event on.
 */
import { type EventParams, EVENTS, trackEvent } from '#/core/analytics';
import type { Boost } from './products';

/** The events about actions on listings. */
type Action =
  | 'APPLY_PRODUCT'
  | 'APPLY_PREMIUM'
  | 'APPLY_FEATURE'
  | 'APPLY_REFRESH'
  | 'DEACTIVATE_LISTING'
  | 'ACTIVATE_LISTING'
  | 'DELETE_LISTING'
  | 'EDIT_LISTING'
  | 'APPLY_AUTORENEWAL'
  | 'AUTO_VAS_TOGGLE';

export type PageType = typeof EVENTS.PAGE_TYPE_LISTINGS_PAGE | typeof EVENTS.PAGE_TYPE_LISTINGS_DETAIL;
/**
 * The toggle in the sheet reports 'on' and 'off' instead, which are not part of this type.
 */
type Status = 'confirm' | 'cancel' | 'enable' | 'disable';

/** How the reports know the choice of a product. */
export const productSelection = (product: Boost, page_section: string) => ({
  name: 'product_selection',
  value: product,
  flow_type: 'product_application',
  page_section,
});

/** Reports what dealers do with their listings on a page. Nothing waits for it, and nothing fails by it. */
export function useListingActionsTracker(pagetype: PageType) {
  // The name is put together from the action, as in EVENT_NAME_APPLY_PREMIUM. The params are
  // spread last, so a key such as pagetype in them would win over the page's own.
  const send = (action: Action, params: EventParams) =>
    trackEvent(`EVENT_NAME_${action}`, {
      pagetype,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
      ...params,
    });

  // One call sends two events: confirming premium gives APPLY_PRODUCT with the product selection,
  // then APPLY_PREMIUM.
  const ofProduct =
    (product: Boost, action: Action) => (listing_id: string[], status: Status, extra?: EventParams) => {
      // The reports are built on this spelling.
      send('APPLY_PRODUCT', { status, ...productSelection(product, 'boost_linting'), listing_id, ...extra });
      // Goes without the product selection, since the action itself names the product. The extra
      // params go with both events.
      send(action, { status, listing_id, ...extra });
    };
  // For a single listing in a list. The position is sent as text, so 0 becomes '0' and is not lost
  // as an empty value.
  const ofRow = (action: Action) => (listing_id: string, position: number, status: Status) =>
    send(action, { status, listing_id, listing_position: `${position}` });
  const ofSwitch = (action: Action) => (listing_id: string[], status: Status) =>
    send(action, { status, listing_id });

  return {
    trackPremiumListing: ofProduct('premium', 'APPLY_PREMIUM'),
    trackFeaturedListing: ofProduct('featured', 'APPLY_FEATURE'),
    trackRefreshedListing: ofProduct('refresh', 'APPLY_REFRESH'),
    trackPauseListing: ofRow('DEACTIVATE_LISTING'),
    trackUnPauseListing: ofRow('ACTIVATE_LISTING'),
    trackDeleteListing: ofRow('DELETE_LISTING'),
    trackEditListing: (listing_id: string) => send('EDIT_LISTING', { listing_id }),
    trackAutoRenewalListing: ofSwitch('APPLY_AUTORENEWAL'),
    trackOpAutoVasListing: ofSwitch('AUTO_VAS_TOGGLE'),
    // Shares its event name with trackOpAutoVasListing, but derives the status from a boolean and
    // takes extra params, such as a product selection.
    trackOpAutoVasToggleListing: (listing_id: string[], isOn: boolean, extra?: EventParams) =>
      send('AUTO_VAS_TOGGLE', { status: isOn ? 'on' : 'off', listing_id, ...extra }),
  };
}
