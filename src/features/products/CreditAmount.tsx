import { type ColorValue, HStack, Image, Text } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { IMAGES } from '#/core/images';

interface CreditAmountProps {
  credits: number;
  color?: ColorValue;
  testID?: string;
}

/** A number of credits beside their coin. */
export function CreditAmount({ credits, color = '$grey1000', testID }: CreditAmountProps) {
  return (
    <HStack alignItems="center" space="xs">
      <Image source={IMAGES.COIN_ICON} alt="" w={20} h={20} />
      <Text testID={testID} fontFamily="$heading" variant="paragraph" color={color}>
        {currencyFormat(credits)}
      </Text>
    </HStack>
  );
}
