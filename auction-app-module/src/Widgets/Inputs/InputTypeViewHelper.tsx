import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { StyleSheet, View } from 'react-native';
import { IC_CHECK } from '../../Assets/Images';
import type { SheetOption } from '../../Sheets/SingleSelectBottomSheet';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { type TextKey, translate } from '../../Translations/translate';
import { CustomFontTextView } from '../CustomFontTextView';
import { Icon } from '../Icon';
import { CheckMark } from './CheckMark';

/** More options than this are listed in a sheet. */
export const MAX_CHIPS = 5;

/** Draws an option as a chip when its list is short, and as a row of text otherwise. */
export function getDynamicViewForItems(
  options: readonly SheetOption[] | undefined,
  { name }: SheetOption,
  isSelected: boolean,
  forceRows = false,
) {
  if (!options && !forceRows) return null;
  const Option = forceRows || (options?.length ?? 0) > MAX_CHIPS ? OptionRow : OptionChip;
  return <Option name={name} isSelected={isSelected} />;
}

interface OptionProps {
  name?: string;
  isSelected: boolean;
}

/** A name that is a key of the catalogue is translated; any other shows as it is. */
function OptionChip({ name = '', isSelected }: OptionProps) {
  return (
    <View style={[styles.chip, isSelected && styles.selected]}>
      {isSelected && <Icon img={IC_CHECK} size={15} tintColor={Colors.white} />}
      <CustomFontTextView numberOfLines={1} style={[styles.chipName, isSelected && styles.selectedName]}>
        {capitalizeWords(translate(name as TextKey))}
      </CustomFontTextView>
    </View>
  );
}

function OptionRow({ name, isSelected }: OptionProps) {
  return (
    <View style={styles.row}>
      <CustomFontTextView style={styles.rowName}>{capitalizeWords(name)}</CustomFontTextView>
      {isSelected && <CheckMark isOn />}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 33,
    borderRadius: 16.5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
    paddingHorizontal: MetricsSizes.large,
    backgroundColor: Colors.screenGrayBackgroundColor,
  },
  selected: { backgroundColor: Colors.secondary },
  chipName: { flexShrink: 1, fontSize: FontSize.large },
  selectedName: { color: Colors.white },
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  rowName: { flex: 1 },
});
