/*
 * Draws the currency label and the formatted amount on one baseline. Only an undefined price
 * leaves the place empty; a price of 0 is still drawn.
 */
import { HStack, Text } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { useFormatMessage } from '#/core/texts';

export function Price({ price }: { price?: number }) {
  const formatMessage = useFormatMessage();
  if (price === undefined) return null;
  return (
    <HStack alignItems="baseline" space="xs">
      <Text testID="price-unit" fontFamily="$medium" fontSize={10}>
        {formatMessage('AED')}
      </Text>
      <Text testID="price" fontFamily="$medium" fontSize={14}>
        {currencyFormat(Number(price))}
      </Text>
    </HStack>
  );
}
