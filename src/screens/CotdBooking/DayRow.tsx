import { Checkbox } from '#/components/Checkbox';
import { Center, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { getFullWeekday, getShortMonth } from '#/core/format';
import { dayjs } from '#/core/format/calendar';
import { translate } from '#/core/texts';
import type { Day } from './days';

interface DayRowProps extends Day {
  isChosen: boolean;
  onToggle: () => void;
}

export function DayRow({ date, booked, isChosen, onToggle }: DayRowProps) {
  const day = dayjs(date);
  const row = (
    <HStack alignItems="center" gap="$3" px="$3" py="$2">
      <VStack alignItems="center" minW="$10">
        <Center w="$8" h="$8" borderRadius="$full" bg={booked ? '$grey100' : '$blue600'}>
          <Text fontFamily="$heading" maxFontSizeMultiplier={1.5} color={booked ? '$grey500' : '$white'}>
            {day.date()}
          </Text>
        </Center>
        <Text fontSize={11} lineHeight={16} color="$grey600">
          {getShortMonth()[day.month()]}
        </Text>
      </VStack>
      <VStack flex={1}>
        <Text fontFamily="$heading" variant="paragraph" color={booked ? '$grey500' : '$grey1000'}>
          {getFullWeekday()[day.day()]}
        </Text>
        <Text variant="note" color={booked ? '$grey500' : '$green600'}>
          {translate(booked ? 'booked' : 'available')}
        </Text>
      </VStack>
      {/* The press belongs to the whole row. */}
      {booked ? null : (
        <Checkbox
          testID="cotd-booking-checkbox"
          isChecked={isChosen}
          pointerEvents="none"
          aria-hidden
          {...{ inert: true }}
        />
      )}
    </HStack>
  );
  if (booked) return row;
  return (
    <PressableWithEffect
      testID={`cotd-booking-${day.date()}-${day.month()}`}
      role="checkbox"
      aria-checked={isChosen}
      onPress={onToggle}
    >
      {row}
    </PressableWithEffect>
  );
}
