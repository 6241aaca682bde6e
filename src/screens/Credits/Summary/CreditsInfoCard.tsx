/*
 * Holds the content of the credit summary for two kinds of package. One package has a single
 * balance, shown as a card with a usage bar and followed by the breakdown per product; the older
 * kind has a row for each bucket. The two containers only set the order of the parts. Each part
 * reads the session or the renewal text through hooks, so no figures are passed down from the
 * containers.
 */
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import { type ColorValue, Divider, HStack, Image, Text, VStack } from '#/components/kit';
import { ProductGlyph } from '#/components/ProductGlyph';
import { currencyFormat } from '#/core/format';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';
import { Stats } from '#/features/credits';
import { balanceOf, bucketLook, usePackageRenewDateText, visibleBuckets } from '#/features/credits/figures';
import { UsageBar, UsedOfTotal } from '#/features/credits/UsedOfTotal';
import { usePackageInfo } from '#/features/session';
import { ConsumptionBreakdown } from './ConsumptionBreakdown';

/**
 * The large number is what is left, while the line and bar below it compare what is used with the
 * total. All three figures come from one balanceOf call, so they belong to the same state of the
 * package.
 */
export function CreditsInfoCard() {
  const { used, total, available } = balanceOf(usePackageInfo().credits);
  return (
    <VStack p="$4" gap="$3" bg="$blue50" borderWidth="$1" borderColor="$blue200" borderRadius="$xl">
      <HStack justifyContent="space-between" alignItems="center">
        <VStack alignItems="flex-start">
          <Text color="$grey600">{translate('available_credits')}</Text>
          <Text
            testID="credit-summary-balance"
            fontFamily="$heading"
            fontSize={28}
            lineHeight={38}
            color="$grey1000"
          >
            {currencyFormat(available)}
          </Text>
        </VStack>
        <Image source={IMAGES.COIN_SUMMARY_ICON} w={31} h={24} contentFit="contain" />
      </HStack>
      <VStack gap="$2">
        <HStack justifyContent="space-between" alignItems="center">
          <Text color="$grey600">{translate('usage')}</Text>
          <UsedOfTotal used={used} total={total} slash=" / " totalColor="$grey500" />
        </HStack>
        <UsageBar label={translate('usage')} used={used} total={total} color="$singletonsBlack" />
      </VStack>
      <RenewalLine color="$singletonsBlack" />
    </VStack>
  );
}

/**
 * The renewal line closes the list here, since the bucket rows say nothing of the date.
 */
export function OldPackageInfoContainer() {
  return (
    <>
      <OldCreditsInfoCard />
      <Divider bg="$grey100" />
      <RenewalLine color="$grey600" />
    </>
  );
}

/**
 * No renewal line of its own: CreditsInfoCard already ends with one.
 */
export function OnePackageInfoContainer() {
  return (
    <>
      <CreditsInfoCard />
      <ConsumptionBreakdown />
      <Divider bg="$grey100" />
    </>
  );
}

/**
 * The caller picks the colour, which icon and text share, because the line stands on a blue card
 * in one place and on the plain sheet in the other.
 */
export function RenewalLine({ color }: { color: ColorValue }) {
  const { title, desc } = usePackageRenewDateText();
  return (
    <HStack alignItems="center" gap="$2">
      <Icon as={MaterialCommunityIcons} name="clock-outline" color={color} />
      <Text variant="caption" color={color}>{`${title} ${desc}`}</Text>
    </HStack>
  );
}

/**
 * Shows the buckets that visibleBuckets lets through, in the order it gives them. The slug is the
 * key, chooses the glyph and is part of the test ids, so it has to be unique among them.
 */
export function OldCreditsInfoCard() {
  const buckets = visibleBuckets(usePackageInfo().credits);
  return (
    <VStack testID="credit-summary-old-package">
      {buckets.map(({ slug, name, used, total }) => (
        <HStack key={slug} testID={`account-info-box-${slug}`} minH="$12" alignItems="center" gap="$3">
          <ProductGlyph look={bucketLook(slug)} />
          <Text testID={`account-info-box-${slug}-heading`} flex={1} color="$grey900" textAlign="left">
            {name}
          </Text>
          <Stats value={used} outOf={total} customFontSize={14} outOfFontColor="$grey500" />
        </HStack>
      ))}
    </VStack>
  );
}
