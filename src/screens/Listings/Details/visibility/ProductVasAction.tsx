import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { EVENTS } from '#/core/analytics';
import { CreditKey, CreditSlug } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import {
  useCredits,
  useListingActions,
  useListingActionsTracker,
  useOpsListingActions,
} from '#/features/listings/pending';
import type { NextBestAction } from '#/features/listings/visibility';
import { useIsOnePackageUser } from '#/features/session';

/** What the button of each recommended product needs. */
const products = {
  premium: {
    testID: 'listing-visibility-premium-btn',
    ability: CreditKey.PREMIUM,
    credits: [CreditSlug.PREMIUM],
    flow: 'premiumListing',
    opsFlow: 'opsPremiumListing',
    track: 'trackPremiumListing',
  },
  feature: {
    testID: 'listing-visibility-featured-btn',
    ability: CreditKey.FEATURE,
    credits: [CreditSlug.FEATURE],
    flow: 'featureListing',
    opsFlow: 'opsFeatureListing',
    track: 'trackFeaturedListing',
  },
  refresh: {
    testID: 'listing-visibility-refresh-btn',
    ability: CreditKey.REFRESH,
    credits: [CreditSlug.MONTHLY, CreditSlug.DAILY],
    flow: 'refreshListing',
    opsFlow: 'opsRefreshListing',
    track: 'trackRefreshedListing',
  },
} as const;

type Product = keyof typeof products;

const names: Record<Product, string> = { premium: 'premium', feature: 'featured', refresh: 'refresh' };

const isProduct = (product: string | undefined): product is Product =>
  product !== undefined && Object.hasOwn(products, product);

interface ProductVasActionProps {
  action: NextBestAction;
  listing: Listing;
  /** Called with the product once the listing has it. */
  onApplied: (product: string) => void;
}

/** Applies the recommended product. */
export function ProductVasAction({ action, listing, onApplied }: ProductVasActionProps) {
  return isProduct(action.product) ? (
    <ApplyButton product={action.product} text={action.message} listing={listing} onApplied={onApplied} />
  ) : null;
}

interface ApplyButtonProps extends Pick<ProductVasActionProps, 'listing' | 'onApplied'> {
  product: Product;
  text?: string;
}

function ApplyButton({ product, text, listing, onApplied }: ApplyButtonProps) {
  const { testID, ability, credits, flow, opsFlow, track } = products[product];
  const isOnePackageUser = useIsOnePackageUser();
  const apply = useListingActions()[flow];
  const applyOps = useOpsListingActions()[opsFlow];
  const tracker = useListingActionsTracker();
  const { isActive } = useCredits();
  const isAvailable =
    Boolean(isOnePackageUser ? applyOps : apply) &&
    credits.some(credit => isActive(listing[ability], credit, listing.status));

  // A one-package account keeps the offer of premium: its sheet also switches the automatic renewal.
  const isOffered = isOnePackageUser && product === 'premium';
  const page: [string, string, string[]] = [
    EVENTS.PAGE_TYPE_LISTINGS_DETAIL,
    EVENTS.PAGE_GROUP_MY_LISTINGS,
    [listing.id],
  ];
  const report = (status: string) =>
    tracker[track](
      ...page,
      status,
      isOffered ? undefined : { page_section: EVENTS.PAGE_SECTION_LISTINGS_INSIGHTS },
    );
  const done = () => {
    if (!isOffered) onApplied(product);
    report('confirm');
  };
  const cancelled = () => report('cancel');
  const press = () => {
    if (!isOnePackageUser) return apply?.(done, cancelled, [listing]);
    applyOps?.(done, cancelled, [listing], isOn =>
      tracker.trackOpAutoVasToggleListing(...page, isOn, {
        name: 'product_selection',
        value: names[product],
        flow_type: 'product_application',
        page_section: 'boost_listing',
      }),
    );
  };

  return (
    <PressableWithEffect
      testID={testID}
      py="$1"
      hitSlop={8}
      borderRadius="$sm"
      isDisabled={!isAvailable}
      opacity={isAvailable ? 1 : 0.4}
      onPress={press}
    >
      <Text fontFamily="$heading" color="$blue600">
        {text}
      </Text>
    </PressableWithEffect>
  );
}
