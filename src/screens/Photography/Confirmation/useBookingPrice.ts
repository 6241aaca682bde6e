import type { PhotographyBookingDetails } from '#/core/utilities';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { useSpinPhotography } from '#/features/photography/spinPhotographyState';

/** What the photos of so many cars cost, and what the dealer has. */
export function useBookingPrice({ staticCars, spinCars }: PhotographyBookingDetails['carsCount']) {
  const { creditsAvailable, creditsRequired } = useSpinPhotography().photographyCreditsInfo;
  const costOf = (slug: string, cars = '') => Number(cars) * (creditsRequired[slug] ?? 0);
  return {
    cost:
      costOf(OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY, staticCars) +
      costOf(OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY, spinCars),
    creditsAvailable,
  };
}
