/** The listings' screens come in together: they share most of their code. */
export { FilterScreen } from './Filter';
export { ListingDetails } from './Details';
export { ListingScreen } from './List';
