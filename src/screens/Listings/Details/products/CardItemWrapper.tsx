/*
 * Draws the frame that the product cards share and supplies the handler that switches a product's
 * automatic renewal. The frame turns the product into the slug for the type of agent, takes the
 * icon, colours and title by that slug, and lets only users with the right to apply products press
 * it. useSwitchAutomaticProduct ties a flag of products_info to its flow and to the event that is
 * reported; cards pass its result on as onClick.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import type { ReactNode } from 'react';
import { Icon, type IconName } from '#/components/Icon';
import { Center, type ColorValue, Heading, HStack, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { EVENTS } from '#/core/analytics';
import { translate } from '#/core/texts';
import { checkPermission } from '#/core/utilities';
import { OpVasHistoryIconMapping } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { useOpsListingActions } from '#/features/products/onePackage/useOpsListingActions';
import { getAValidVasProductBasedOnAgentType } from '#/features/products/products';
import { useListingActionsTracker } from '#/features/products/useListingActionsTracker';
import { PermissionCodename, useAgentType, useAllPermissions } from '#/features/session';

interface CardItemWrapperProps {
  /** The product's slug of a sales account. */
  product: string;
  /** Without it the card only informs. */
  onClick?: () => void;
  /**
   * Decides on pressing as well as on the arrow. Left out, both follow from whether there is an
   * onClick.
   */
  isShowArrow?: boolean;
  children?: ReactNode;
}

/** The frame of one product of the listing. */
export function CardItemWrapper({ product, onClick, isShowArrow, children }: CardItemWrapperProps) {
  // Without this right the card is still drawn, but paler and without an arrow.
  const canApply = checkPermission(useAllPermissions(), PermissionCodename.APPLY_VAS);
  // The test IDs are built from this slug and not from the `product` that was passed in.
  const slug = getAValidVasProductBasedOnAgentType(useAgentType(), product);
  // A slug without an entry takes the look of `other`, so the colours and the title below can be
  // read without a check.
  const look = OpVasHistoryIconMapping[slug] ?? OpVasHistoryIconMapping.other;
  // The right comes first: without it neither isShowArrow nor onClick makes the card pressable.
  // With ?? an explicit false holds even where there is an onClick; || would pass over it.
  const isPressable = canApply && (isShowArrow ?? onClick !== undefined);
  return (
    <PressableWithEffect
      testID={`${slug}-vas-action-card`}
      mt="$3"
      borderRadius="$md"
      opacity={canApply ? 1 : 0.8}
      isDisabled={!isPressable}
      onPress={onClick}
    >
      <HStack alignItems="center" p="$3" gap="$3" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
        <Center
          w="$8"
          h="$8"
          borderRadius="$full"
          borderWidth="$1"
          borderColor={look.borderColor as ColorValue}
          bg={look.bgColor as ColorValue}
        >
          <Icon name={look.icon as IconName} size="md" color={look.color as ColorValue} />
        </Center>
        <VStack flex={1}>
          <Heading testID={`${slug}-heading-text`} variant="paragraph" color="$grey1000" textAlign="left">
            {translate(look.auto_title ?? look.title)}
          </Heading>
          {children}
        </VStack>
        {isPressable ? (
          <Icon name={directed('chevron-right', 'chevron-left')} size="lg" color="$grey800" />
        ) : null}
      </HStack>
    </PressableWithEffect>
  );
}

/**
 * Each key is both the flag in products_info and the argument of the hook; each value is the name
 * of a function from useOpsListingActions. `as const` keeps these names as literals, without which
 * the lookup by name would not be typed.
 */
const flows = {
  is_auto_premium: 'opsAutoPremiumListing',
  is_auto_feature: 'opsAutoFeatureListing',
  is_auto_refresh: 'opsAutoRefreshListing',
} as const;

/** Starts the flow that makes a product apply itself again, or stops that. */
export function useSwitchAutomaticProduct(listing: Listing, flag: keyof typeof flows) {
  const flow = useOpsListingActions()[flows[flag]];
  const { trackOpAutoVasListing } = useListingActionsTracker(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);
  // Names the step that the press will take, so it is the opposite of the flag: a product that is
  // on gives disable. Missing products_info counts as off and gives enable.
  const status = listing.products_info?.[flag] ? 'disable' : 'enable';
  // The status is fixed when the card renders. The flow may call back after the listing has
  // changed, and the event still tells what was asked for.
  return () => flow(() => trackOpAutoVasListing([listing.id], status), listing);
}
