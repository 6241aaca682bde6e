import { type ColorValue, HStack, Text, type TextProps, type VStackProps } from '#/components/kit';
import { formatNumber } from '#/core/format';
import { Fraction } from './Fraction';

interface StatsProps extends VStackProps {
  value?: number;
  outOf?: number;
  isLoading?: boolean;
  customFontSize?: number;
  outOfFontSize?: number;
  /** Of the used figure. */
  fontWeight?: TextProps['fontWeight'];
  outOfFontColor?: ColorValue;
}

/** So many of so many: 14/30. */
export function Stats({
  value = 0,
  outOf = 0,
  isLoading = false,
  customFontSize = 12,
  outOfFontSize = customFontSize,
  fontWeight,
  outOfFontColor = '$textLight500',
  ...row
}: StatsProps) {
  const write = (figure: number) => (isLoading ? '-' : formatNumber(figure));
  return (
    <HStack justifyContent="flex-end" alignItems="baseline" {...row}>
      <Fraction fontSize={customFontSize}>
        <Text testID="text-value" fontSize={customFontSize} fontWeight={fontWeight}>
          {write(value)}
        </Text>
        /
        <Text testID="text-outof" fontSize={outOfFontSize} color={outOfFontColor}>
          {write(outOf)}
        </Text>
      </Fraction>
    </HStack>
  );
}
