/*
 * Lays out the picker's top row, with closing at one side and saving at the other. Whether saving
 * is possible hangs on onSave alone: without it the button is disabled and its label turns grey.
 */
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

interface DatePickerModalHeaderProps {
  onDismiss: () => void;
  /** Missing while there is nothing that could be saved. */
  onSave?: () => void;
}

export function DatePickerModalHeader({ onDismiss, onSave }: DatePickerModalHeaderProps) {
  return (
    <HStack justifyContent="space-between" px="$2" pt={6}>
      <HeaderButton testID="dates-close" label={translate('close')} onPress={onDismiss} />
      <HeaderButton testID="dates-save" label={translate('save')} isDisabled={!onSave} onPress={onSave} />
    </HStack>
  );
}

/**
 * The other props are spread after the defaults, so a value that is passed in, such as px, wins
 * over the one here.
 */
function HeaderButton({ label, ...pressable }: PressableWithEffectProps & { label: string }) {
  return (
    <PressableWithEffect
      minH="$11"
      px="$3"
      justifyContent="center"
      borderRadius="$md"
      $hover-bg="$grey100"
      {...pressable}
    >
      <Text variant="large" color={pressable.isDisabled ? '$grey300' : '$blue500'}>
        {label}
      </Text>
    </PressableWithEffect>
  );
}
