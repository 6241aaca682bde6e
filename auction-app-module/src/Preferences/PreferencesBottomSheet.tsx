import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { Spoken } from '@sellvane/platform/Spoken';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IC_CIRCLED_INFO, IC_CIRCLED_TICK, IC_PREFERENCE_MENU_SHEET_ICON } from '../Assets/Images';
import type { BuyingPreference } from '../Records/BuyingPreference';
import { SheetButtons } from '../Sheets/SheetButtons';
import type { SheetContentProps } from '../Sheets/SheetContentProps';
import { SheetTitle } from '../Sheets/SheetQuestion';
import { Colors } from '../Theme/Colors';
import { FontFamily, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';
import { NoPrefView } from './NoPrefView';
import { PreferenceCard } from './PreferenceCard';

const FULL = {
  title: 'UpdatePreferences.Cannot_add_more_preferences',
  message: 'UpdatePreferences.Cannot_add_more_preferences_message',
  icon: IC_CIRCLED_INFO,
  color: Colors.darkOrangeColor,
  backgroundColor: '#FDF5E6',
} as const;

const HAS_ROOM = {
  title: 'UpdatePreferences.you_Are_Good_To_Go',
  message: 'UpdatePreferences.you_can_add_message',
  icon: IC_CIRCLED_TICK,
  color: Colors.pureGreen,
  backgroundColor: '#F4FAEB',
} as const;

interface PreferencesBottomSheetProps extends SheetContentProps {
  preferences: BuyingPreference[];
  maxPreferences: number;
  handleAddNew: () => void;
  onPressDelete: (preference: BuyingPreference) => void;
  disableDelete: boolean;
}

/** At the maximum: lets the bidder make room for a new preference. */
export function PreferencesBottomSheet({
  preferences,
  maxPreferences,
  handleAddNew,
  closeBottomSheet,
  ...deletion
}: PreferencesBottomSheetProps) {
  const { height } = useWindowDimensions();
  const isFull = preferences.length >= maxPreferences;
  const { title, message, icon, color, backgroundColor } = isFull ? FULL : HAS_ROOM;
  return (
    <View style={[styles.sheet, { height: height - 150 }]}>
      <Spoken isStatus text={translate(title)} style={[styles.notice, { backgroundColor }]}>
        <View style={styles.line}>
          <Icon img={icon} size={18} tintColor={color} />
          <SheetTitle style={[styles.title, { color }]}>{translate(title)}</SheetTitle>
        </View>
        <CustomFontTextView style={[styles.message, { color }]}>
          {translate(message, { max: maxPreferences })}
        </CustomFontTextView>
      </Spoken>
      <ScrollView>
        {preferences.map(preference => (
          <PreferenceCard key={preference.id} item={preference} {...deletion} />
        ))}
        {!preferences.length && (
          <NoPrefView icon={IC_PREFERENCE_MENU_SHEET_ICON} backgroundColor={Colors.white} />
        )}
        <ShieldAfterChange of={preferences.map(({ id }) => id).join() || undefined} />
      </ScrollView>
      <SheetButtons
        confirmText={translate('UpdatePreferences.add_new')}
        canConfirm={!isFull}
        onConfirm={handleAddNew}
        onCancel={closeBottomSheet}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  notice: { gap: MetricsSizes.small, padding: MetricsSizes.xxregular, borderRadius: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontFamily: FontFamily.bold },
  message: { marginLeft: 26, fontSize: 13 },
});
