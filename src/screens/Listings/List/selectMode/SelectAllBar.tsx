import { Button, ButtonText, Divider, HStack } from '#/components/kit';
import { translate } from '#/core/texts';

export interface SelectionControls {
  onCancel: () => void;
  onSelectAll: (isSelected: boolean) => void;
}

/** Floats over the list while nothing is selected. */
export function SelectAllBar({ onCancel, onSelectAll }: SelectionControls) {
  return (
    <HStack alignItems="center" bg="$white" borderRadius="$full" shadow="5">
      <Button variant="link" px="$5" testID="listings-selectallbar-cancel-action" onPress={onCancel}>
        <ButtonText>{translate('cancel')}</ButtonText>
      </Button>
      <Divider orientation="vertical" h="$5" bg="$grey100" />
      <Button
        variant="link"
        px="$5"
        testID="listings-selectallbar-selectall-action"
        onPress={() => onSelectAll(true)}
      >
        <ButtonText>{translate('select_all')}</ButtonText>
      </Button>
    </HStack>
  );
}
