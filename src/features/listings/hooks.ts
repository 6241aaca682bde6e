/*
 * Gives components one narrow read of `state.listingState` each. The selectors return a stored
 * value or a primitive and build no new object, which would count as a change at every run where
 * results are compared by reference. Hooks that take an index read by position in `allListings`:
 * after a row is removed, the same index yields the listing that followed it.
 */
import { useAppSelector } from '#/core/state/hooks';

export const useAllListingsSelector = () => useAppSelector(state => state.listingState.allListings);
export const useListingsPaging = () => useAppSelector(state => state.listingState.paging);
export const useListingsLoadingSelector = () => useAppSelector(state => state.listingState.paging.isLoading);
/**
 * Folds three flags into one boolean, so an update that goes straight from loading to refreshing
 * leaves the result at `true`.
 */
export const useAreListingsUnderWay = () =>
  useAppSelector(
    ({ listingState: { paging } }) => paging.isLoading || paging.isRefreshing || paging.isRenewing,
  );
export const useListingsTotalCountSelector = () =>
  useAppSelector(state => state.listingState.paging.totalCount);
export const useListingsFiltersSelector = () => useAppSelector(state => state.listingState.filters);
export const useListingsFiltersCountSelector = () => useAppSelector(state => state.listingState.filtersCount);
export const useListingsFiltersLoadingSelector = () =>
  useAppSelector(state => state.listingState.filtersLoading);
export const useListingSetActive = () => useAppSelector(state => state.listingState.selectActive);
export const useCurrentListingSelector = () => useAppSelector(state => state.listingState.currentListing);
/** @public */
export const useListingDetailsLoaderSelector = () =>
  useAppSelector(state => state.listingState.isLoadingDetails);
/** @public */
export const useListingDetailsErrorSelector = () =>
  useAppSelector(state => state.listingState.detailsPageError);
export const useRefreshDetailsSelector = () => useAppSelector(state => state.listingState.isRefreshDetails);
export const useRefreshListingsPageSelector = () =>
  useAppSelector(state => state.listingState.isRefreshListingsPage);

// A row reads its own listing, so that a change to one listing redraws one row.
export const useListingByIndexSelector = (index: number) =>
  useAppSelector(state => state.listingState.allListings[index]);
export const useListingSelectedSelector = (index: number) =>
  useAppSelector(state => state.listingState.allListings[index]?.isSelected ?? false);
/**
 * Undefined once the index lies beyond the list, so a caller checks it before naming the listing
 * in a request.
 */
export const useListingLegacyIdSelector = (index: number) =>
  useAppSelector(state => state.listingState.allListings[index]?.legacy_id);
