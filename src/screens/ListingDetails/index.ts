export { ListingDetails } from './ListingDetails';
