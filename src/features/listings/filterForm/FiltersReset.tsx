/*
 * Draws the reset button as a pressable text. It clears nothing itself: the caller's onPress does,
 * and hitSlop widens the small touch area by 12 on every side.
 */
import { Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useFormatMessage } from '#/core/texts';

/** In the header of phones. */
export function FiltersReset({ onPress }: { onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <PressableWithEffect testID="filters-reset-btn" hitSlop={12} borderRadius="$sm" onPress={onPress}>
      <Text fontFamily="$heading" color="$primary600">
        {formatMessage('reset')}
      </Text>
    </PressableWithEffect>
  );
}
