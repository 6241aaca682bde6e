/*
 * Writes a filter selection as one line of text and sends it as the value of a filter click event.
 */
import { EVENTS, useAnalytics } from '#/core/analytics';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import type { OptionItem } from '#/core/vocabulary';
import type { FilterSelection } from './startSelection';

const textsOf = (options: OptionItem[]) => options.map(({ text }) => text).join(',');

/**
 * Makes Toyota and Kia without any model give `makes: Toyota,Kia|listing_type: …`. An empty list
 * yields its length 0, which `filter(Boolean)` removes together with its label. The other five
 * parts are never empty, because each starts with its label.
 */
export const appliedFilters = (selection: FilterSelection) =>
  [
    selection.selectedMakes.length && `makes: ${textsOf(selection.selectedMakes)}`,
    selection.selectedModels.length && `models: ${textsOf(selection.selectedModels)}`,
    `listing_type: ${selection.selectedListingType.key}`,
    `rating_type: ${selection.selectedRatingType.key}`,
    `status: ${selection.selectedStatus.key}`,
    `expiry_status: ${selection.selectedExpiryStatus.key}`,
    `expiry_in: ${selection.selectedExpiryIn.key}`,
  ]
    .filter(Boolean)
    .join('|');

export function useTrackAppliedFilters() {
  const { sendTrackEvent } = useAnalytics();
  return function trackAppliedFilters(selection: FilterSelection) {
    // A rejected send is caught and reported here, so applying the filters neither waits for
    // tracking nor fails with it.
    sendTrackEvent(EVENTS.EVENT_NAME_CLICK_FILTER, {
      pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
      pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
      page_section: EVENTS.PAGE_SECTION_FILTERS,
      name: EVENTS.EVENT_ATTRIBUTE_APPLIED_FILTERS,
      value: appliedFilters(selection),
    }).catch((error: unknown) => exceptionHandler(ExceptionContexts.EVENT_NAME_CLICK_FILTER_ERROR, error));
  };
}
