/*
 * Shows the two ends of the range as text fields side by side. It keeps no text itself: each
 * change goes out through onType, and the choice that comes back decides what the fields show.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { HStack } from '#/components/kit';
import type { PeriodRange } from '#/core/format';
import { translate } from '#/core/texts';
import type { Choice, End } from '../choice';
import { TextInputWithMask } from './TextInputWithMask';
import { datePickerFormatter, INPUT_FORMAT } from './typedDates';

interface CalendarEditProps {
  choice: Choice;
  validRange: PeriodRange;
  isInFront: boolean;
  onType: (end: End, text: string) => void;
}

/** The face of the picker on which the two dates are typed. */
export function CalendarEdit({ choice, validRange, isInFront, onType }: CalendarEditProps) {
  const startField = useRef<TextInput>(null);
  const endField = useRef<TextInput>(null);

  // Runs when the face comes to the front or leaves it. The cleanup closes the keyboard on leaving
  // or unmounting, and exists only if the face was in front.
  useEffect(() => {
    if (!isInFront) return;
    startField.current?.focus();
    return () => Keyboard.dismiss();
  }, [isInFront]);

  const rules = {
    inputFormat: INPUT_FORMAT,
    startDate: datePickerFormatter(validRange.startDate),
    endDate: datePickerFormatter(validRange.endDate),
  };
  const fieldOf = (end: End) => {
    // A refused text has to come from the mistake, as choice[end] still holds the last date that
    // was taken. Showing that date would wipe out a half-typed "03/0" at the next key.
    const mistake = choice.mistakes[end];
    return {
      value: mistake ? mistake.text : datePickerFormatter(choice[end]),
      error: mistake && translate(mistake.reason, rules),
      onChangeText: (text: string) => onType(end, text),
    };
  };

  return (
    <HStack p="$3" pt="$5" gap="$3">
      <TextInputWithMask
        ref={startField}
        testID="dates-start-field"
        label={translate('start')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => endField.current?.focus()}
        {...fieldOf('startDate')}
      />
      <TextInputWithMask
        ref={endField}
        testID="dates-end-field"
        label={translate('end')}
        {...fieldOf('endDate')}
      />
    </HStack>
  );
}
