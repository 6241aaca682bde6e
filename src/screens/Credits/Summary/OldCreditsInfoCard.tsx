/*
 * Draws a row for each visible credit bucket of the session's package: glyph, name, and what is
 * used out of the total. The figures are shown as visibleBuckets returns them, with no sums made
 * here.
 */
import { HStack, Text, VStack } from '#/components/kit';
import { ProductGlyph } from '#/components/ProductGlyph';
import { visibleBuckets } from '#/features/credits/figures';
import { bucketLook } from '#/features/credits/looks';
import { Stats } from '#/features/credits/Stats';
import { usePackageInfo } from '#/features/session';

/**
 * The name takes the free width, which pushes the figures to the far edge. With no visible buckets
 * an empty stack remains.
 */
export function OldCreditsInfoCard() {
  const buckets = visibleBuckets(usePackageInfo().credits);
  return (
    <VStack testID="credit-summary-old-package">
      {buckets.map(({ slug, name, used, total }) => (
        <HStack key={slug} testID={`account-info-box-${slug}`} minH="$12" alignItems="center" gap="$3">
          <ProductGlyph look={bucketLook(slug)} />
          <Text
            testID={`account-info-box-${slug}-heading`}
            flex={1}
            fontSize={14}
            color="$grey900"
            textAlign="left"
          >
            {name}
          </Text>
          <Stats value={used} outOf={total} customFontSize={14} outOfFontColor="$grey500" />
        </HStack>
      ))}
    </VStack>
  );
}
