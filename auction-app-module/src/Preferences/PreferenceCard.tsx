import { Pressable, StyleSheet, View } from 'react-native';
import { IC_NEW_DELELTE } from '../Assets/Images';
import type { BuyingPreference } from '../Records/BuyingPreference';
import { useCurrencyCode } from '../State/hooks';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';
import { getChipArray } from './getChipArray';
import { PreferenceMenu } from './PreferenceMenu';

interface PreferenceCardProps {
  item: BuyingPreference;
  /** Without it the card can only be deleted, by a button in place of the menu. */
  onPressEdit?: (preference: BuyingPreference) => void;
  onPressDelete: (preference: BuyingPreference) => void;
  disableDelete: boolean;
}

export function PreferenceCard({ item, onPressEdit, onPressDelete, disableDelete }: PreferenceCardProps) {
  const chips = getChipArray(item, useCurrencyCode(), translate('FilterScreen.all'));
  const summary = (
    <>
      <CustomFontTextView numberOfLines={1} style={styles.title}>
        {item.title}
      </CustomFontTextView>
      <View style={styles.chips}>
        {chips.map((chip, index) => (
          <View key={index} style={styles.chip}>
            <CustomFontTextView numberOfLines={1} style={styles.chipText}>
              {chip}
            </CustomFontTextView>
          </View>
        ))}
      </View>
    </>
  );

  return (
    <View testID="preference-card" style={styles.card}>
      {onPressEdit ? (
        <>
          <Pressable role="button" style={[styles.content, styles.inList]} onPress={() => onPressEdit(item)}>
            {summary}
          </Pressable>
          <View style={styles.menu}>
            <PreferenceMenu
              onEdit={() => onPressEdit(item)}
              onDelete={() => onPressDelete(item)}
              isDeleting={disableDelete}
            />
          </View>
        </>
      ) : (
        <>
          <View style={styles.content}>{summary}</View>
          <Pressable
            role="button"
            aria-label={translate('Common.delete')}
            testID="preference-delete"
            hitSlop={6}
            disabled={disableDelete}
            style={[styles.delete, disableDelete && styles.waiting]}
            onPress={() => onPressDelete(item)}
          >
            <Icon img={IC_NEW_DELELTE} size={16} />
          </Pressable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: 1, borderColor: Colors.dividerColor, backgroundColor: Colors.white },
  content: { gap: MetricsSizes.xxregular, paddingVertical: MetricsSizes.large },
  inList: { paddingHorizontal: MetricsSizes.large },
  title: { marginRight: 40, fontFamily: FontFamily.semiBold, fontSize: FontSize.large, lineHeight: 24 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: MetricsSizes.medium },
  chip: {
    height: 26,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: MetricsSizes.regular,
    borderRadius: 13,
    backgroundColor: Colors.preferenceBackgroundColor,
  },
  chipText: { color: Colors.preferenceTextColor, fontSize: FontSize.small },
  menu: { position: 'absolute', top: 7, right: MetricsSizes.small },
  delete: {
    position: 'absolute',
    top: 11,
    right: 0,
    padding: 8,
    borderRadius: 16,
    backgroundColor: Colors.lightRed,
  },
  waiting: { opacity: 0.4 },
});
