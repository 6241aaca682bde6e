import { Box, HStack, Text, VStack } from '#/components/kit';
import { ProductBadge } from '#/components/ProductGlyph';
import { useIsLargeLayout } from '#/core/windowSize';
import { type Bucket, bucketLook } from '../figures';
import { Stats } from '../Stats';
import { UsageBar } from '../UsedOfTotal';

export function BucketUsage({ slug, name, used, total }: Bucket) {
  const isLarge = useIsLargeLayout();
  const look = bucketLook(slug);
  const testID = `account-info-box-${slug}`;

  const badge = <ProductBadge look={look} across={35} />;
  const bar = <UsageBar label={name} used={used} total={total} color={look.color} />;
  const heading = (
    <Text
      testID={`${testID}-heading`}
      flex={1}
      fontSize={isLarge ? 16 : 14}
      fontFamily={isLarge ? '$heading' : '$body'}
      color="$grey900"
      textAlign="left"
    >
      {name}
    </Text>
  );

  return isLarge ? (
    <VStack testID={testID} flexGrow={1} flexBasis={180} maxWidth={360} gap="$2">
      <HStack alignItems="center" gap="$3">
        {badge}
        {heading}
      </HStack>
      <HStack alignItems="center" gap="$3">
        <Box flex={1}>{bar}</Box>
        <Stats value={used} outOf={total} customFontSize={14} justifyContent="flex-start" />
      </HStack>
    </VStack>
  ) : (
    <HStack testID={testID} alignItems="center" gap="$3">
      {badge}
      <VStack flex={1} gap="$1">
        <HStack alignItems="center" gap="$2">
          {heading}
          <Stats value={used} outOf={total} />
        </HStack>
        {bar}
      </VStack>
    </HStack>
  );
}
