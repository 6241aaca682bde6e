import type { TextKey } from '#/core/texts';
import type { ListingFilters } from '#/features/listings';

type Texts = [heading: TextKey, message: TextKey];

const ratings: Readonly<Record<string, Texts | undefined>> = {
  is_high_performing: ['no_listings_high_performing_header', 'no_listings_high_performing_body'],
  is_average_performing: ['no_listings_average_header', 'no_listings_average_body'],
  is_low_performing: ['no_listings_low_performing_header', 'no_listings_low_performing_body'],
};

/** Why the list is empty, by the first filter that explains it. */
export function emptyListTexts(filters: ListingFilters): Texts {
  const { searchText, ratingType, makes, listingType, status } = filters;
  if (searchText) return ['no_listings_found', 'no_listings_search_text_body'];
  const rating = ratings[ratingType.key];
  if (rating) return rating;
  if (makes.length || listingType.key !== 'all') return ['no_listings_found', 'no_listings_filter_body'];
  if (status.key === 'rejected') return ['no_rejected_listings_found', 'no_rejected_listings_body'];
  return ['no_listings_found', 'no_listings_body'];
}
