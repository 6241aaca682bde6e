import { EVENTS } from '#/core/analytics';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { CreditSlug } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { isLive, useCredits, useListingRights } from '#/features/products/availability';
import { BOOSTS } from '#/features/products/products';
import { useApplyProduct } from '#/features/products/useApplyProduct';
import { useInAppRating } from '#/features/rating/useInAppRating';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';
import { CotdAction } from './CotdAction';
import { ProductAction } from './ProductAction';

interface VASActionItemsProps {
  selection: Listing[];
  /** Ends select mode, as a purchase from one package does. With a credit package the selection stays. */
  afterApplyCb: () => void;
}

/** The products that can be bought for the whole selection. */
export function VASActionItems({ selection, afterApplyCb }: VASActionItemsProps) {
  const isOnePackageUser = useIsOnePackageUser();
  const isRentalAgent = useIsRentalAgentType();
  const { mayApply } = useListingRights();
  const { isVASActive, isProductActive } = useCredits();
  const { inAppRating } = useInAppRating();
  const applyProduct = useApplyProduct(EVENTS.PAGE_TYPE_LISTINGS_PAGE);

  const finish = () => {
    if (isOnePackageUser) afterApplyCb();
  };
  const onApplied = (doneIds: number[]) => {
    if (doneIds.length > 1) inAppRating(true).catch(reportAs(ExceptionContexts.IN_APP_RATING_EXCEPTION));
    finish();
  };
  const obstacle = mayApply ? 'vas_not_allowed' : 'not_allow_action';

  return (
    <>
      {!isRentalAgent && isProductActive(CreditSlug.COTD) ? (
        <CotdAction selection={selection} onBooking={finish} />
      ) : null}
      {BOOSTS.map(product => (
        <ProductAction
          key={product}
          product={product}
          active={mayApply && isVASActive(product, selection)}
          obstacle={selection.every(isLive) ? undefined : obstacle}
          onPress={() => applyProduct(product, selection, { onApplied })}
        />
      ))}
    </>
  );
}
