import { ScrollView } from '@sellvane/platform/lists/scrollers';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { ClickableText } from '../Widgets/CustomFontTextView';
import { dividerStyle } from '../Widgets/styles';
import type { SheetContentProps } from './SheetContentProps';
import { SheetTitle } from './SheetQuestion';

export interface SheetOption {
  id: number | string;
  name?: string;
}

/** The two callbacks are written as methods: TypeScript then lets an opener's take the very type of option it hands in. */
interface SingleSelectBottomSheetProps extends SheetContentProps {
  headerLabel?: string;
  options?: readonly SheetOption[];
  selectedIndex?: number;
  renderOptionItem(option: SheetOption, index: number, isSelected: boolean): ReactNode;
  onItemPress(option: SheetOption, index: number): void;
}

export function SingleSelectBottomSheet({
  headerLabel,
  options = [],
  selectedIndex,
  renderOptionItem,
  onItemPress,
  closeBottomSheet,
}: SingleSelectBottomSheetProps) {
  const choose = (option: SheetOption, index: number) => {
    onItemPress(option, index);
    closeBottomSheet();
  };
  return (
    <>
      <View style={styles.header}>
        <SheetTitle style={styles.title}>{headerLabel}</SheetTitle>
        <ClickableText
          testID="auction-sheet-cancel"
          text={translate('Common.cancel')}
          style={styles.cancel}
          onPress={closeBottomSheet}
        />
      </View>
      <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
        {options.map((option, index) => (
          <Pressable
            key={option.id}
            role="radio"
            aria-checked={index === selectedIndex}
            testID={`sheet-option-${option.id}`}
            style={[styles.option, index > 0 && dividerStyle]}
            onPress={() => choose(option, index)}
          >
            {renderOptionItem(option, index, index === selectedIndex)}
          </Pressable>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  title: { flex: 1, fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
  cancel: { color: Colors.primary },
  // With the sheet's own padding, this leaves 50 under the last row.
  list: { paddingBottom: 30 },
  option: { minHeight: 48, justifyContent: 'center' },
});
