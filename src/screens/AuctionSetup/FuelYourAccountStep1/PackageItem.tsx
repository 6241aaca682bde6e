import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { Center, HStack, Spinner, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { formatCurrency } from '#/core/format';
import { translate } from '#/core/texts';
import type { DepositPackage } from '#/features/auctionAccount';

interface PackageItemProps {
  item: DepositPackage;
  /** Its payment is about to open. */
  isChosen: boolean;
  isDisabled: boolean;
  onPressItem: () => void;
}

/** A deposit, and what it lets a bidder buy. */
export function PackageItem({ item, isChosen, isDisabled, onPressItem }: PackageItemProps) {
  return (
    <PressableWithEffect
      testID="auction-package-container"
      p="$4"
      borderWidth={1}
      borderRadius="$md"
      borderColor="$grey200"
      aria-busy={isChosen}
      isDisabled={isDisabled}
      onPress={onPressItem}
    >
      <HStack justifyContent="space-between" gap="$3" mb="$2">
        <Text flexShrink={1} fontFamily="$medium" variant="large" textAlign="left">
          {item.product_title}
        </Text>
        <Text testID="auction-package-price" fontFamily="$heading" variant="large">
          {translate('fuel_your_account_screen.price', { value: formatCurrency(item.price) })}
        </Text>
      </HStack>
      <HStack alignItems="center" gap="$3">
        <VStack flex={1} gap="$1">
          <Benefit
            testID="auction-package-bid-upto"
            text={translate('fuel_your_account_screen.bid_upto', {
              value: formatCurrency(item.bidding_ceiling),
            })}
          />
          <Benefit
            testID="auction-accumulate-cars"
            text={translate('fuel_your_account_screen.accumulate_cars', {
              value: formatCurrency(item.exposure_limit),
            })}
          />
        </VStack>
        <Center w="$8" h="$8" borderRadius="$full" bg="$primary100">
          {isChosen ? (
            <Spinner size="small" />
          ) : (
            <Icon name={directed('arrow-forward', 'arrow-back')} color="$primary600" />
          )}
        </Center>
      </HStack>
    </PressableWithEffect>
  );
}

/** Keeps an amount and its currency in one line. */
const unbroken = (text: string) => text.replace(/(AED|\d) /g, '$1\u00A0');

function Benefit({ testID, text }: { testID: string; text: string }) {
  return (
    <HStack gap="$2">
      {/* Arabic lines are higher. */}
      <Icon name="check" mt={directed(0, 5)} color="$green400" />
      <Text testID={testID} flex={1} textAlign="left">
        {unbroken(text)}
      </Text>
    </HStack>
  );
}
