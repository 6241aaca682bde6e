/*
 * Shows the FEATURED_ADS card while is_featured is set, with a press handler that switches
 * is_auto_feature. PeriodLine prefers the next automatic date and falls back to the expiry.
 */
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { CardItemWrapper } from './CardItemWrapper';
import { PeriodLine } from './PeriodLine';
import { useSwitchAutomaticProduct } from './useSwitchAutomaticProduct';

export function FeatureVasCard({ listing }: { listing: Listing }) {
  const onClick = useSwitchAutomaticProduct(listing, 'is_auto_feature');
  // Has to stay below the hook, which must run on every render.
  if (!listing.is_featured) return null;

  const { is_auto_feature, will_auto_feature_on, featured_expires_on } = listing.products_info ?? {};
  return (
    <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.FEATURED_ADS} onClick={onClick}>
      <PeriodLine isAutomatic={is_auto_feature} next={will_auto_feature_on} end={featured_expires_on} />
    </CardItemWrapper>
  );
}
