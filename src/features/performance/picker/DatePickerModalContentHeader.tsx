/*
 * Shows the range chosen so far as one line of text, with a round button beside it that calls
 * onToggle. It holds no state: the range and the face in use come from the caller, so a change
 * appears with the caller's next render. Spoken and the visible text get the same string and
 * cannot drift apart.
 */
import { Spoken } from '@sellvane/platform/Spoken';
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import { HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import type { PeriodRange } from '#/core/format';
import { translate } from '#/core/texts';
import { formatDate } from './formatDate';

interface DatePickerModalContentHeaderProps {
  range: Partial<PeriodRange>;
  /**
   * The button's icon and label offer the other face: a calendar while dates are typed, a pencil
   * while they are tapped.
   */
  isTyping: boolean;
  onToggle: () => void;
}

/** The range in large type, and the button that changes between calendar and fields. */
export function DatePickerModalContentHeader({
  range,
  isTyping,
  onToggle,
}: DatePickerModalContentHeaderProps) {
  // Each end is decided by itself. One that is not chosen yet shows its translated word, so a
  // range that has only begun reads as a date, a dash and the word for the end.
  const start = range.startDate ? formatDate(range.startDate) : translate('start');
  const end = range.endDate ? formatDate(range.endDate) : translate('end');
  return (
    <HStack minH={75} ps="$5" pe="$3" pb="$1" alignItems="center">
      <VStack flex={1}>
        <Text fontSize={13} color="$singletonsBlack" maxFontSizeMultiplier={1.5}>
          {translate('selectRange')}
        </Text>
        <Spoken isStatus text={`${start} - ${end}`}>
          <Text
            testID="dates-range"
            fontSize={25}
            lineHeight={40}
            color="$singletonsBlack"
            maxFontSizeMultiplier={1.5}
          >
            {`${start} - ${end}`}
          </Text>
        </Spoken>
      </VStack>
      <PressableWithEffect
        testID="dates-toggle"
        accessibilityLabel={translate(isTyping ? 'pickDateFromCalendar' : 'typeInDate')}
        w="$11"
        h="$11"
        alignItems="center"
        justifyContent="center"
        borderRadius="$full"
        $hover-bg="$grey100"
        onPress={onToggle}
      >
        <Icon
          as={MaterialCommunityIcons}
          name={isTyping ? 'calendar' : 'pencil'}
          size="lg"
          color="$singletonsBlack"
        />
      </PressableWithEffect>
    </HStack>
  );
}
