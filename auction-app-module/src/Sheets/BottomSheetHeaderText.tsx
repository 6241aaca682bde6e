/*
 * Heads a sheet with its title, a cross to close it and, where filters are applied, a link to
 * reset them. It keeps no state: the filters come from the caller and go back through
 * `onResetFilter`, and the reset does not itself close the sheet.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { StyleSheet, View } from 'react-native';
import { IC_CROSS } from '../Assets/Images';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { ClickableText } from '../Widgets/CustomFontTextView';
import { ClickableIcon } from '../Widgets/Icon';
import type { SheetContentProps } from './SheetContentProps';
import { SheetTitle } from './SheetQuestion';

interface BottomSheetHeaderTextProps<Filter> extends SheetContentProps {
  bottomSheetHeader?: string;
  /** With applied filters, it offers to reset them. */
  isFilterBottomSheet?: boolean;
  addedFilter?: Filter[];
  /**
   * Called with the list that was applied, which is never empty here, since the link shows only
   * when there is at least one filter.
   */
  onResetFilter?: (applied: Filter[]) => void;
}

export function BottomSheetHeaderText<Filter>({
  bottomSheetHeader,
  closeBottomSheet,
  isFilterBottomSheet,
  addedFilter,
  onResetFilter,
}: BottomSheetHeaderTextProps<Filter>) {
  // The reset link hangs on a ternary, not on `&&`, because an empty `addedFilter` would otherwise
  // yield the number 0, which React Native cannot render outside a text element.
  return (
    <View>
      <View style={styles.row}>
        <SheetTitle style={styles.title}>{capitalizeWords(bottomSheetHeader)}</SheetTitle>
        <ClickableIcon
          img={IC_CROSS}
          size={13}
          label={translate('Controls.close')}
          testID="auction-sheet-close"
          onPress={closeBottomSheet}
        />
      </View>
      {isFilterBottomSheet && addedFilter?.length ? (
        <ClickableText
          text={translate('Reset')}
          style={styles.reset}
          onPress={() => onResetFilter?.(addedFilter)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The cross itself, not its touch area, stands in line with the content.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  title: {
    flex: 1,
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.headerFontSize,
  },
  reset: { color: Colors.primary },
});
