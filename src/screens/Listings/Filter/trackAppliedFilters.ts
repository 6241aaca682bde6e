import { EVENTS, trackEvent } from '#/core/analytics';
import { appliedCars } from '#/features/listings/filterForm/appliedCars';
import type { FilterSelection } from './startSelection';

export const appliedFilters = (selection: FilterSelection) =>
  [
    ...appliedCars(selection),
    `listing_type: ${selection.selectedListingType.key}`,
    `rating_type: ${selection.selectedRatingType.key}`,
    `status: ${selection.selectedStatus.key}`,
    `expiry_status: ${selection.selectedExpiryStatus.key}`,
    `expiry_in: ${selection.selectedExpiryIn.key}`,
  ].join('|');

export const trackAppliedFilters = (selection: FilterSelection) =>
  trackEvent('EVENT_NAME_CLICK_FILTER', {
    pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
    pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
    page_section: EVENTS.PAGE_SECTION_FILTERS,
    name: EVENTS.EVENT_ATTRIBUTE_APPLIED_FILTERS,
    value: appliedFilters(selection),
  });
