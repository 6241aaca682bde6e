// Not among the feature's other exports: the store needs those at the start, and no card.
export { ImageWithLoader } from './ImageWithLoader';
export { ListingItem, ListingItemAtIndex } from './ListingItem';
export { RentalCard, RentalCardAtIndex } from './RentalCard';
