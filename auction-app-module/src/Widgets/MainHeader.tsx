import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IC_QUORRA_LB_AUTOS_HEADER } from '../Assets/Images';
import { ConfigManager } from '../Config/ConfigManager';
import { QUORRA_LB_TENANT } from '../Config/tenants';
import { goBack } from '../Navigation/navigateUsingHook';
import { Colors } from '../Theme/Colors';
import { getMainLogo } from '../Theme/getMainLogo';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { type TextKey, translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';
import { BackArrow } from './CustomHeader';
import { Icon } from './Icon';

interface MainHeaderProps {
  showBackIcon?: boolean;
  /** In place of going back one screen. */
  onPressBack?: () => void;
}

/** The tenant's logo at the top of a tab. */
export function MainHeader({ showBackIcon, onPressBack }: MainHeaderProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const hasOwnLogo = ConfigManager.TENANT === QUORRA_LB_TENANT;

  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <View style={[styles.strip, showBackIcon && styles.withArrow]}>
        {showBackIcon ? <BackArrow onPress={onPressBack ?? (() => goBack(navigation))} /> : null}
        <Icon
          img={hasOwnLogo ? IC_QUORRA_LB_AUTOS_HEADER : getMainLogo()}
          style={{ width: hasOwnLogo ? 120 : 130, height: 35 }}
        />
      </View>
    </View>
  );
}

export function MainHeading({ headingTitle }: { headingTitle: TextKey }) {
  return (
    <CustomFontTextView role="heading" style={styles.heading}>
      {translate(headingTitle)}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.white,
    borderBottomWidth: MetricsSizes.regular,
    borderColor: Colors.calendarArrowBackground,
  },
  strip: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: MetricsSizes.large },
  // The arrow's touch area brings its own space, and reaches a little beyond that.
  withArrow: { paddingLeft: MetricsSizes.small, gap: MetricsSizes.tiny },
  heading: { marginTop: 24, marginBottom: 12, fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
});
