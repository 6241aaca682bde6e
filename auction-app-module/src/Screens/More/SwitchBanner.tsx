/*
 * Shows a banner with a background picture, two lines of text and a link that leaves for another
 * route of the app's stack. The destination comes from the configuration and is asked for at the
 * press, so rendering the banner doesn't depend on it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { isRTL } from '@sellvane/platform/mirror';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_CAR_BACKGROUND, IC_NEW_BACK } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';

/** Leads a bidder who is a dealer too to the dealer's side of the app. */
export function SwitchBanner() {
  const navigation = useNavigation();

  const switchSides = () => {
    // Without a route name there is nothing to go to, so the press then does nothing.
    const home = ConfigManager.getExitRoute(true);
    // `popTo` returns to a screen of that name already in the stack and drops those above it,
    // where a push would pile a second copy on top.
    if (home) navigation.dispatch(StackActions.popTo(home));
  };

  // The picture comes first and is positioned absolutely, so the texts and the link are painted
  // over it and keep their own layout. The link's icon is turned by 180 degrees in left-to-right
  // layouts and used as it is in right-to-left ones.
  return (
    <View style={styles.banner}>
      <Icon img={IC_CAR_BACKGROUND} style={styles.picture} />
      <CustomFontTextView style={styles.title}>
        {translate('ProfileSettings.SwitchToDealerProfile')}
      </CustomFontTextView>
      <CustomFontTextView style={styles.line}>
        {translate('ProfileSettings.ExperienceTheAppAsADealer')}
      </CustomFontTextView>
      <Pressable
        role="link"
        testID="more-switch-to-dealer"
        hitSlop={14}
        onPress={switchSides}
        style={styles.link}
      >
        <CustomFontTextView style={styles.linkText}>
          {translate('ProfileSettings.SwitchToDealerProfile')}
        </CustomFontTextView>
        <Icon img={IC_NEW_BACK} size={14} tintColor={Colors.redColor} style={!isRTL && styles.turned} />
      </Pressable>
    </View>
  );
}

/**
 * The banner and its picture share the height of 124 and must change together. On a banner
 * narrower than 344 the picture's left part is cut off by `overflow`, as it is anchored to the
 * right. The link's `marginTop: 'auto'` pushes it to the bottom.
 */
const styles = StyleSheet.create({
  banner: {
    height: 124,
    margin: MetricsSizes.large,
    padding: MetricsSizes.large,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.reportRatingBackgroundColor,
  },
  // At its own size: stretched across a wide window, the car would lose its roof and wheels.
  picture: { position: 'absolute', top: 0, right: 0, width: 344, height: 124 },
  title: { fontFamily: FontFamily.bold, fontSize: FontSize.large },
  line: { marginTop: MetricsSizes.tiny, fontSize: FontSize.small, color: Colors.subtitleColor },
  link: {
    marginTop: 'auto',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
  },
  linkText: { fontFamily: FontFamily.semiBold, color: Colors.redColor },
  turned: { transform: [{ rotate: '180deg' }] },
});
