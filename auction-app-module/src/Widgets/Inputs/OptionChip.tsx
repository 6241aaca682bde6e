import { StyleSheet, View } from 'react-native';
import { IC_CHECK } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { useTexts, type TextKey } from '../../Translations/useTexts';
import { CustomFontTextView } from '../CustomFontTextView';
import { Icon } from '../Icon';

/** A name that is a key of the catalogue is translated; any other shows as it is. */
export function OptionChip({ name = '', isSelected }: { name?: string; isSelected: boolean }) {
  const t = useTexts();
  return (
    <View style={[styles.chip, isSelected && styles.selected]}>
      {isSelected && <Icon img={IC_CHECK} size={15} tintColor={Colors.white} />}
      <CustomFontTextView numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {t(name as TextKey)}
      </CustomFontTextView>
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
  name: { flexShrink: 1, fontSize: FontSize.large, textTransform: 'capitalize' },
  selectedName: { color: Colors.white },
});
