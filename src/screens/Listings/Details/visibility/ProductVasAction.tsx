import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { EVENTS } from '#/core/analytics';
import type { Listing } from '#/features/listings';
import { useCredits, useListingRights } from '#/features/products/availability';
import type { Boost } from '#/features/products/products';
import { useApplyProduct } from '#/features/products/useApplyProduct';
import { useIsOnePackageUser } from '#/features/session';
import type { NextBestAction } from './visibilityApi';

/** The products under the names by which the back end recommends them. */
const products = new Map<string, Boost>([
  ['premium', 'premium'],
  ['feature', 'featured'],
  ['refresh', 'refresh'],
]);

interface ProductVasActionProps {
  action: NextBestAction;
  listing: Listing;
  /** Called with the product once the listing has it. */
  onApplied: (product: string) => void;
}

/** Applies the recommended product. */
export function ProductVasAction({ action, listing, onApplied }: ProductVasActionProps) {
  const isOnePackageUser = useIsOnePackageUser();
  const applyProduct = useApplyProduct(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);
  const { mayApply } = useListingRights();
  const { isVASActive } = useCredits();
  const { product: name = '', message } = action;
  const product = products.get(name);
  if (!product) return null;

  const isAvailable = mayApply && isVASActive(product, [listing]);
  const press = () => {
    // A one-package account keeps the offer of premium: its sheet also switches the automatic renewal.
    if (isOnePackageUser && product === 'premium') return applyProduct(product, [listing]);
    applyProduct(product, [listing], {
      onApplied: () => onApplied(name),
      eventParams: { page_section: EVENTS.PAGE_SECTION_LISTINGS_INSIGHTS },
    });
  };

  return (
    <PressableWithEffect
      testID={`listing-visibility-${product}-btn`}
      py="$1"
      hitSlop={8}
      borderRadius="$sm"
      isDisabled={!isAvailable}
      opacity={isAvailable ? 1 : 0.4}
      onPress={press}
    >
      <Text fontFamily="$heading" color="$blue600">
        {message}
      </Text>
    </PressableWithEffect>
  );
}
