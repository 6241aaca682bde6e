import { Icon, type IconProps, MaterialCommunityIcons } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';

type Value = string | number | undefined;

interface RentalSpecsProps {
  year: Value;
  seats: Value;
  doors: Value;
  luggage: Value;
}

/** What matters of a car for rent. */
export function RentalSpecs({ year, seats, doors, luggage }: RentalSpecsProps) {
  return (
    <HStack gap="$3">
      <RentalSpecItem testID="year" name="calendar-today" value={year} />
      <RentalSpecItem testID="seats" as={MaterialCommunityIcons} name="car-seat" value={seats} />
      <RentalSpecItem testID="doors" as={MaterialCommunityIcons} name="car-door" value={doors} />
      <RentalSpecItem testID="luggage" name="luggage" value={luggage} />
    </HStack>
  );
}

function RentalSpecItem({ value, testID, ...icon }: IconProps & { value: Value }) {
  return (
    <HStack alignItems="center" gap="$1">
      <Icon {...icon} size={3} />
      <Text testID={testID} fontFamily="$body" variant="caption">
        {value}
      </Text>
    </HStack>
  );
}
