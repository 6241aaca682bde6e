import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IC_STAR } from '../Assets/Images';
import { PREFERENCES_LISTING } from '../Constants/RouteNames';
import { navigateUsingHook } from '../Navigation/navigateUsingHook';
import type { SheetContentProps } from '../Sheets/SheetContentProps';
import { SheetQuestion } from '../Sheets/SheetQuestion';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';
import { useTrackPreferencesView } from './useTrackPreferencesView';

/** Says what the star on a car means. */
export function InformationBottomSheet({ closeBottomSheet }: SheetContentProps) {
  const navigation = useNavigation();
  const trackView = useTrackPreferencesView();
  const handleUpdatePref = () => {
    closeBottomSheet();
    trackView();
    navigateUsingHook(navigation, PREFERENCES_LISTING);
  };
  const meaning = translate('Common.informationMsg2');
  return (
    <>
      <SheetQuestion title={translate('Common.information')} />
      <View style={styles.line}>
        <View style={styles.quoted}>
          <CustomFontTextView>{translate('Common.informationMsg1')}</CustomFontTextView>
          <View style={styles.star}>
            <Icon img={IC_STAR} size={15} />
          </View>
          {/* The closing quotation mark stays with the star: it must not begin a line. */}
          <CustomFontTextView>{meaning.slice(0, 1)}</CustomFontTextView>
        </View>
        <CustomFontTextView>{meaning.slice(1).trim()}</CustomFontTextView>
      </View>
      <CustomFontTextView style={styles.lastLine}>{translate('Common.informationMsg3')}</CustomFontTextView>
      <Button testID="auction-sheet-confirm" onPress={handleUpdatePref}>
        {translate('UpdatePreferences.Update Preferences')}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    marginTop: MetricsSizes.large,
  },
  quoted: { flexDirection: 'row', alignItems: 'center' },
  star: { padding: 4, marginRight: 3, borderRadius: 3, backgroundColor: Colors.starBackgroundColor },
  lastLine: { marginBottom: 25, textAlign: 'center' },
});
