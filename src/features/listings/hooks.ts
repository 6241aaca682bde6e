import { useAppSelector } from '#/core/state/hooks';

export const useAllListingsSelector = () => useAppSelector(state => state.listingState.allListings);
export const useListingsLoadingSelector = () => useAppSelector(state => state.listingState.isLoading);
export const useListingsLoadingMoreSelector = () => useAppSelector(state => state.listingState.isLoadingMore);
export const useListingsErrorSelector = () => useAppSelector(state => state.listingState.error);
export const useFailedPartSelector = () => useAppSelector(state => state.listingState.failedPart);
export const useListingsNextUrlSelector = () => useAppSelector(state => state.listingState.nextUrl);
export const useListingsTotalCountSelector = () => useAppSelector(state => state.listingState.totalCount);
export const useListingsFiltersSelector = () => useAppSelector(state => state.listingState.filters);
export const useListingsFiltersCountSelector = () => useAppSelector(state => state.listingState.filtersCount);
export const useListingsFiltersLoadingSelector = () =>
  useAppSelector(state => state.listingState.filtersLoading);
export const useListingSetActive = () => useAppSelector(state => state.listingState.selectActive);
export const useCurrentListingSelector = () => useAppSelector(state => state.listingState.currentListing);
export const useListingDetailsLoaderSelector = () =>
  useAppSelector(state => state.listingState.isLoadingDetails);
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
export const useListingLegacyIdSelector = (index: number) =>
  useAppSelector(state => state.listingState.allListings[index]?.legacy_id);
