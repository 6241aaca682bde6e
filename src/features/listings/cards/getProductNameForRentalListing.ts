/*
 * Picks one product for a car for rent from its two flags, asking for premium first. A car with
 * both flags is PREMIUM, one with neither is STANDARD.
 */
import { RENTAL_VAS_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '../listing';

export type RentalProduct = (typeof RENTAL_VAS_PRODUCTS)[keyof typeof RENTAL_VAS_PRODUCTS];

/** What a car for rent is advertised as. */
export function getProductNameForRentalListing({ is_premium, is_featured }: Listing): RentalProduct {
  if (is_premium) return RENTAL_VAS_PRODUCTS.PREMIUM;
  return is_featured ? RENTAL_VAS_PRODUCTS.FEATURED : RENTAL_VAS_PRODUCTS.STANDARD;
}
