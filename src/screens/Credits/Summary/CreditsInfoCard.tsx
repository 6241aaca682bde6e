import { HStack, Image, Text, VStack } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { IMAGES } from '#/core/images';
import { useFormatMessage } from '#/core/texts';
import { balanceOf } from '#/features/credits/figures';
import { UsageBar } from '#/features/credits/UsageBar';
import { UsedOfTotal } from '#/features/credits/UsedOfTotal';
import { usePackageInfo } from '#/features/session';
import { RenewalLine } from './RenewalLine';

export function CreditsInfoCard() {
  const formatMessage = useFormatMessage();
  const { used, total, available } = balanceOf(usePackageInfo().credits);
  return (
    <VStack p="$4" gap="$3" bg="$blue50" borderWidth="$1" borderColor="$blue200" borderRadius="$xl">
      <HStack justifyContent="space-between" alignItems="center">
        <VStack alignItems="flex-start">
          <Text fontSize={14} color="$grey600">
            {formatMessage('available_credits')}
          </Text>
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
          <Text fontSize={14} color="$grey600">
            {formatMessage('usage')}
          </Text>
          <UsedOfTotal used={used} total={total} gap={4} totalColor="$grey500" />
        </HStack>
        <UsageBar label={formatMessage('usage')} used={used} total={total} color="$singletonsBlack" />
      </VStack>
      <RenewalLine color="$singletonsBlack" />
    </VStack>
  );
}
