/** The screens before and after the site's form for a new ad. */
export { ListingPAA } from './ListingPAA';
export { SelectCity } from './SelectCity';
