/** The listings' screens come in together: they share most of their code. */
export { FilterScreen } from './ListingFilter';
export { ListingDetails } from './ListingDetails';
export { ListingScreen } from './Listings';
