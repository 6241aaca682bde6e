/*
 * Draws the row that stands for a picker, along with a titled block and a reset button for
 * filters. PickerRow takes no press handler, so what wraps it has to do the opening; in
 * MakeAndModel that is Options. Its summary comes from getDisplayText, with the word for select as
 * the placeholder.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import type { ReactNode } from 'react';
import { Icon } from '#/components/Icon';
import { Heading, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getDisplayText } from './appliedCars';

interface PickerRowProps {
  label: string;
  /**
   * The first entry is named in the row and the others are only counted, so their order shows.
   */
  selected: OptionItem[];
  /**
   * Greys the texts and the arrow and sets aria-disabled. It does not stop a press on a wrapper.
   */
  isDisabled: boolean;
}

/** Opens a picker and says what was picked. */
export function PickerRow({ label, selected, isDisabled }: PickerRowProps) {
  return (
    <HStack
      aria-disabled={isDisabled}
      alignItems="center"
      minHeight={56}
      px="$4"
      gap="$2"
      borderBottomWidth="$1"
      borderColor="$grey100"
    >
      <Text fontFamily="$heading" variant="large" color={isDisabled ? '$textLight400' : '$grey1000'}>
        {label}
      </Text>
      <Text
        flex={1}
        textAlign="right"
        numberOfLines={1}
        color={isDisabled ? '$textLight400' : selected.length ? '$blue700' : '$grey500'}
      >
        {getDisplayText(translate('select'), translate('more'), selected)}
      </Text>
      <Icon
        name={directed('arrow-forward-ios', 'arrow-back-ios')}
        size="sm"
        color={isDisabled ? '$textLight400' : '$grey800'}
      />
    </HStack>
  );
}

export function FilterBlock({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack px="$4" py="$3">
      <Heading variant="large" color="$grey1000">
        {title}
      </Heading>
      {children}
    </VStack>
  );
}

/** In the header of phones. */
export function FiltersReset({ onPress }: { onPress: () => void }) {
  // The clearing is left to onPress, as the button knows nothing of the filters.
  return (
    <PressableWithEffect testID="filters-reset-btn" hitSlop={12} borderRadius="$sm" onPress={onPress}>
      <Text fontFamily="$heading" color="$primary600">
        {translate('reset')}
      </Text>
    </PressableWithEffect>
  );
}
