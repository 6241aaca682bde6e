import { useState } from 'react';
import { Button, ButtonText } from '#/components/kit';
import { translate } from '#/core/texts';

/** Does what a long press on the row does. It shows only while it has the focus. */
export function SelectByKeyboard({ onPress }: { onPress: () => void }) {
  const [isFocused, setFocused] = useState(false);
  return (
    <Button
      testID="select-by-keyboard"
      size="sm"
      position="absolute"
      top="$2"
      left="$2"
      opacity={isFocused ? 1 : 0}
      pointerEvents={isFocused ? 'auto' : 'none'}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onPress={onPress}
    >
      <ButtonText>{translate('select')}</ButtonText>
    </Button>
  );
}
