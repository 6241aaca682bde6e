/*
 * Draws a menu in which several makes or models can be checked. The trigger sums up the selection
 * with getDisplayText and shows the title while nothing is chosen. Each press on an option goes
 * through toggle, which hands a whole new list to onApply, and the menu stays open for the next
 * one. Nothing is stored here, so a check mark changes only when the caller passes the new
 * selectedItems back.
 */
import { Icon } from '#/components/Icon';
import { HStack, Menu, MenuItem, ScrollView, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getDisplayText } from './appliedCars';

interface MakeModelFiltersWebProps {
  title: string;
  isDisabled: boolean;
  dataList: OptionItem[];
  selectedItems: OptionItem[];
  /** The new selection, after every press. */
  onApply: (selection: OptionItem[]) => void;
  testID: string;
}

/** A role of browsers alone, which the toolkit's types do not know. */
const checkable = { role: 'menuitemcheckbox' } as object;

/** The picker of wide windows. */
export function MakeModelFiltersWeb({
  title,
  isDisabled,
  dataList,
  selectedItems,
  onApply,
  testID,
}: MakeModelFiltersWebProps) {
  // Compares keys and not objects, so a selection still matches after the options were built anew.
  const isChosen = ({ key }: OptionItem) => selectedItems.some(item => item.key === key);
  // Makes a new list and leaves selectedItems as it is. With keys 1 and 2 chosen, pressing 2
  // reports 1 alone, and pressing 3 reports 1, 2, 3. Additions go to the end, so the name on the
  // trigger stays the same.
  const toggle = (option: OptionItem) =>
    onApply(
      isChosen(option) ? selectedItems.filter(({ key }) => key !== option.key) : [...selectedItems, option],
    );
  return (
    <Menu
      isAsWideAsTrigger
      accessibilityLabel={title}
      trigger={opener => (
        <PressableWithEffect
          {...opener}
          testID={testID}
          isDisabled={isDisabled}
          opacity={isDisabled ? 0.5 : 1}
          minWidth={200}
          mb="$3"
          borderWidth="$1"
          borderColor="$grey200"
          borderRadius="$md"
        >
          <HStack alignItems="center" h="$11" px="$3" gap="$2">
            <Text flex={1} numberOfLines={1} color={selectedItems.length ? '$grey1000' : '$grey500'}>
              {getDisplayText(title, translate('more'), selectedItems)}
            </Text>
            <Icon name="keyboard-arrow-down" size="md" color="$grey800" />
          </HStack>
        </PressableWithEffect>
      )}
    >
      <ScrollView maxHeight={320}>
        {dataList.map(option => (
          <MenuItem
            key={option.key}
            closeOnSelect={false}
            {...checkable}
            aria-checked={isChosen(option)}
            onPress={() => toggle(option)}
          >
            <Text flex={1}>{option.text}</Text>
            {isChosen(option) ? <Icon name="check-circle" size="md" color="$primary500" /> : null}
          </MenuItem>
        ))}
      </ScrollView>
    </Menu>
  );
}
