import { Icon } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { directed } from '@sellvane/platform/mirror/directed';
import { useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getDisplayText } from './getDisplayText';

interface PickerRowProps {
  label: string;
  selected: OptionItem[];
  disabled?: boolean;
}

/** Opens a picker and says what was picked. */
export function PickerRow({ label, selected, disabled = false }: PickerRowProps) {
  const formatMessage = useFormatMessage();
  return (
    <HStack
      aria-disabled={disabled}
      alignItems="center"
      minHeight={56}
      px="$4"
      space="sm"
      borderBottomWidth="$1"
      borderColor="$grey100"
    >
      <Text fontFamily="$heading" fontSize={16} color={disabled ? '$textLight400' : '$grey1000'}>
        {label}
      </Text>
      <Text
        flex={1}
        textAlign="right"
        numberOfLines={1}
        color={disabled ? '$textLight400' : selected.length ? '$blue700' : '$grey500'}
      >
        {getDisplayText(formatMessage('select'), formatMessage('more'), selected)}
      </Text>
      <Icon
        name={directed('arrow-forward-ios', 'arrow-back-ios')}
        size="sm"
        color={disabled ? '$textLight400' : '$grey800'}
      />
    </HStack>
  );
}
