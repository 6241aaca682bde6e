/*
 * Shows a list of options in a sheet and reports which of them are chosen. The selection lives
 * here as a draft that starts from `selectedValue`. With `multiSelect`, taps only change the draft
 * until the button reports it; without it, the first tap reports and closes. Closing with the
 * cross reports nothing, so the draft is lost.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_CHECK, IC_CROSS } from '../Assets/Images';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { ClickableIcon, Icon } from '../Widgets/Icon';
import { dividerStyle } from '../Widgets/styles';
import type { SheetContentProps } from './SheetContentProps';
import { SheetTitle } from './SheetQuestion';
import type { SheetOption } from './SingleSelectBottomSheet';

interface AddLeadBottomSheetProps extends SheetContentProps {
  bottomSheetHeader?: string;
  bottomSheetListing?: readonly SheetOption[];
  /**
   * Checked at the opening; later changes of this prop do not reach the draft.
   */
  selectedValue?: SheetOption[];
  multiSelect?: boolean;
  /** False makes it a list to read. */
  valueSelect?: boolean;
  /** Handed back with the selection as its `selectedValue`. */
  filterObject?: object;
  onValueSelected?(selection: SheetOption[], filter: { selectedValue: SheetOption[] }): void;
}

/** A list with check marks. One choice is reported at once, several with "Done". */
export function AddLeadBottomSheet({
  bottomSheetHeader,
  bottomSheetListing = [],
  selectedValue = [],
  multiSelect,
  valueSelect = true,
  filterObject,
  onValueSelected,
  closeBottomSheet,
}: AddLeadBottomSheetProps) {
  // Held from the first render, so the rows do not change or move under the finger when the caller
  // passes another list.
  const [items] = useState(bottomSheetListing);
  const [selection, setSelection] = useState(selectedValue);
  // Matched by `id`, so an equal option from another array still counts as checked. A list to read
  // shows no marks, whatever is selected.
  const isChecked = (item: SheetOption) => valueSelect && selection.some(({ id }) => id === item.id);

  // The request to close goes out first, so whatever the handler opens or sets comes after it.
  const report = (chosen: SheetOption[]) => {
    closeBottomSheet();
    // `selectedValue` stands after the spread, so it replaces an older selection that
    // `filterObject` may carry.
    onValueSelected?.(chosen, { ...filterObject, selectedValue: chosen });
  };
  // With 1 and 2 checked in a multiple choice, a tap on 2 leaves [1], and a tap on 3 gives [1, 2,
  // 3], the newest last. In a single choice, a tap on an unchecked row reports that row alone, and
  // a tap on the checked row takes it away, so the handler must expect an empty list.
  const toggle = (item: SheetOption) => {
    const others = selection.filter(({ id }) => id !== item.id);
    if (multiSelect) setSelection(isChecked(item) ? others : [...others, item]);
    else report(isChecked(item) ? others : [item]);
  };

  return (
    <>
      <View style={styles.header}>
        <ClickableIcon
          img={IC_CROSS}
          size={12}
          tintColor={Colors.darkGrey}
          label={translate('Controls.close')}
          testID="auction-sheet-close"
          onPress={closeBottomSheet}
        />
        <SheetTitle style={styles.title}>{capitalizeWords(bottomSheetHeader)}</SheetTitle>
      </View>
      <ScrollView style={styles.list}>
        {items.map((item, index) => (
          <Pressable
            key={item.id}
            {...(valueSelect && { role: 'checkbox', 'aria-checked': isChecked(item) })}
            disabled={!valueSelect}
            testID={`sheet-option-${item.id}`}
            style={[styles.row, index > 0 && dividerStyle]}
            onPress={() => toggle(item)}
          >
            <CustomFontTextView style={styles.name}>{item.name}</CustomFontTextView>
            {isChecked(item) && <Icon img={IC_CHECK} size={15} tintColor={Colors.secondary} />}
          </Pressable>
        ))}
      </ScrollView>
      {multiSelect && valueSelect ? (
        <Button
          testID="auction-sheet-confirm"
          backgroundColor={Colors.secondary}
          style={styles.done}
          onPress={() => report(selection)}
        >
          {translate('BookCar.doneMessage')}
        </Button>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  // The cross itself, not its touch area, stands in line with the rows.
  header: { flexDirection: 'row', alignItems: 'center', marginLeft: -14 },
  title: {
    flex: 1,
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.extraLarge,
  },
  list: { maxHeight: 800 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  name: { flex: 1 },
  done: { marginTop: MetricsSizes.regular },
});
