/*
 * Shows the PREMIUM card while is_premium is set; pressing it switches is_auto_premium. The hook
 * runs before the early exit, so the order of hooks stays the same when the product ends.
 */
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { CardItemWrapper } from './CardItemWrapper';
import { PeriodLine } from './PeriodLine';
import { useSwitchAutomaticProduct } from './useSwitchAutomaticProduct';

export function PremiumVasCard({ listing }: { listing: Listing }) {
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_premium');
  if (!listing.is_premium) return null;

  // Without products_info all three are undefined, and PeriodLine draws nothing.
  const { is_auto_premium, will_auto_premium_on, premium_expires_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.PREMIUM} onClick={onClick}>
      <PeriodLine isAutomatic={is_auto_premium} next={will_auto_premium_on} end={premium_expires_on} />
    </CardItemWrapper>
  );
}
