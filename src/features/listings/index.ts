export { beginSelecting } from './beginSelecting';
export * from './filterOptions';
export {
  useGetListingFilterOptionsQuery,
  useInvalidateGetListingFilterOptionsQuery,
} from './filterOptionsQuery';
export {
  getAllListingsURL,
  getListingsURL,
  initialFilters,
  listingsFromTop,
  PAGE_SIZE,
  transformToParams,
  type ListingFilters,
} from './filters';
export * from './hooks';
export * from './listing';
export { fetchListingsDetails, isMissing, toListing } from './listingsApi';
export * from './listingState';
export { reloadListings, showRecord } from './reloadListings';
export * from './thunks';
