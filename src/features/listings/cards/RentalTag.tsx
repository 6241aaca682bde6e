import { Icon, type IconName } from '#/components/Icon';
import { type ColorValue, HStack, Text } from '#/components/kit';

interface RentalTagProps {
  currency: string;
  price: string;
  unit: string;
  icon?: IconName;
  bgColor?: ColorValue;
  testId: string;
}

export function RentalTag({ currency, price, unit, icon, bgColor = '$blueGray200', testId }: RentalTagProps) {
  const small = { fontSize: 10, fontFamily: '$medium', color: '$grey800' } as const;
  return (
    <HStack testID={testId} alignItems="baseline" gap={2} p="$1" borderRadius={4} bg={bgColor}>
      {icon ? <Icon name={icon} size="md" /> : null}
      <Text {...small}>{currency}</Text>
      {/* The back end words the unit: a Latin one follows its price to the right, also among Arabic. */}
      <Text {...small}>
        <Text fontSize={12} fontFamily="$heading" fontWeight="$extrabold" color="$grey800">
          {price}
        </Text>
        {` ${unit}`}
      </Text>
    </HStack>
  );
}
