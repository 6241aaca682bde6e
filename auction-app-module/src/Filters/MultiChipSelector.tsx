import { type ImageSourcePropType, Keyboard, StyleSheet, View } from 'react-native';
import { GCC_SPEC_SLUG } from '../Constants/Constants';
import type { FilterOption } from '../Records/FilterField';
import { Colors } from '../Theme/Colors';
import { FontSize } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { fieldStyles } from '../Widgets/Inputs/fieldStyles';
import { FieldTitle } from '../Widgets/Inputs/FieldTitle';
import { Chip } from './Chip';

interface MultiChipSelectorProps {
  img?: ImageSourcePropType;
  title?: string;
  options: FilterOption[];
  selectedValue: FilterOption[];
  onChipPress: (option: FilterOption) => void;
}

/** The regional specifications. That of the GCC cannot be switched. */
export function MultiChipSelector({
  img,
  title,
  options,
  selectedValue,
  onChipPress,
}: MultiChipSelectorProps) {
  const chip = (option: FilterOption) => {
    const isFixed = option.slug === GCC_SPEC_SLUG;
    const isChosen = selectedValue.some(({ id }) => id === option.id);
    const name = option.name ?? option.displayName ?? '';
    return (
      <Chip
        key={option.id}
        role="checkbox"
        aria-checked={isChosen}
        label={isFixed ? name + translate('UpdatePreferences.default') : name}
        look={isFixed ? 'fixed' : isChosen ? 'chosen' : 'plain'}
        onPress={() => {
          Keyboard.dismiss();
          if (!isFixed) onChipPress(option);
        }}
      />
    );
  };
  return (
    <View style={fieldStyles.field}>
      <FieldTitle
        img={img}
        isDimmed={selectedValue.length > 0}
        title={
          <>
            {title}
            <CustomFontTextView style={styles.note}>
              {translate('UpdatePreferences.Gcc_spec_Default')}
            </CustomFontTextView>
          </>
        }
      />
      {options.length > 0 && <View style={fieldStyles.chips}>{options.map(chip)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { color: Colors.subtitleColor, fontSize: FontSize.small },
});
