import { Icon } from '#/components/Icon';
import { HStack, Menu, MenuItem, MenuLabel, Pressable, Text } from '#/components/kit';
import { type TextKey, translate } from '#/core/texts';

interface WebMenuFormProps<Reason> {
  /** The keys of the reasons' texts. */
  data: readonly Reason[];
  selectedValue?: Reason;
  onSelectValue: (reason: Reason) => void;
}

/** A field whose reasons drop down under it, as wide as itself. */
export function WebMenuForm<Reason extends TextKey>({
  data,
  selectedValue,
  onSelectValue,
}: WebMenuFormProps<Reason>) {
  const shown = translate<TextKey>(selectedValue ?? 'select_reason');
  return (
    <Menu
      isAsWideAsTrigger
      accessibilityLabel={translate('select_reason')}
      trigger={opener => (
        <Pressable
          {...opener}
          role="button"
          accessibilityLabel={`${translate('reason_deactivation')}: ${shown}`}
        >
          <HStack
            alignItems="center"
            minH="$11"
            px="$3"
            borderWidth="$1"
            borderColor="$grey200"
            borderRadius="$md"
          >
            <Text flex={1} color={selectedValue ? '$grey1000' : '$grey500'}>
              {shown}
            </Text>
            <Icon name={opener['aria-expanded'] ? 'arrow-drop-up' : 'arrow-drop-down'} size="lg" />
          </HStack>
        </Pressable>
      )}
    >
      {data.map(reason => (
        <MenuItem key={reason} onPress={() => onSelectValue(reason)}>
          <MenuLabel>{translate<TextKey>(reason)}</MenuLabel>
        </MenuItem>
      ))}
    </Menu>
  );
}
