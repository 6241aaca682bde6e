import { isWeb } from '@sellvane/platform/device';
import { NBAFilters } from '#/components/NBAFilters';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import type { OptionItem } from '#/core/vocabulary';
import { useIsLargeLayout } from '#/core/windowSize';
import {
  getRatingTypes,
  setSelectActive,
  transformToParams,
  useListingsFiltersSelector,
  useListingsLoadingSelector,
  useListingsTotalCountSelector,
} from '#/features/listings';
import { trackListingsPage } from '../trackListingsPage';

/** The quick filters: how the listings do. */
export function NBAFiltersWrapper() {
  const dispatch = useAppDispatch();
  const isLarge = useIsLargeLayout();
  const filters = useListingsFiltersSelector();
  const total = useListingsTotalCountSelector();
  const isLoading = useListingsLoadingSelector();
  const { goToTab } = useRoutes();

  const choose = (selectedRatingType: OptionItem) => {
    trackListingsPage('EVENT_NAME_QUICK_FILTERS_CLICK', { page_section: selectedRatingType.key });
    dispatch(setSelectActive(false));
    goToTab('ListingsScreen', { ...transformToParams(filters), selectedRatingType });
  };
  return (
    <NBAFilters
      options={getRatingTypes()}
      selected={filters.ratingType}
      count={total}
      scrollable={!isLarge}
      isLoading={isLoading && !isWeb}
      onUpdate={choose}
    />
  );
}
