/*
 * Makes simple placeholder screens that show a translated title in the middle. A back arrow
 * appears when there is somewhere to go back to, and the settings placeholder also offers a logout
 * button. That button calls the function found in the route params, so whoever opens the screen
 * decides what logging out does.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SETTINGS_SCREEN } from '../Constants/RouteNames';
import { goBack } from '../Navigation/navigateUsingHook';
import { useTexts, type TextKey } from '../Translations/useTexts';
import { BackArrow } from '../Widgets/BackArrow';
import { Button } from '../Widgets/Button';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { ScreenFrame } from '../Widgets/ScreenFrame';

/** Takes the place of a screen that is still to be built. */
export function standIn(name: string, title: TextKey) {
  // Each call returns a new component type. Call it once per screen outside of rendering, since a
  // new type on each render would make React mount the screen afresh.
  return function StandIn() {
    const t = useTexts();
    const navigation = useNavigation();
    // Params may be missing altogether, and so may logout; the button then does nothing when
    // pressed.
    const { logout } = (useRoute().params ?? {}) as { logout?: () => void };
    return (
      <ScreenFrame testID={`stand-in-${name}`} edges={['top', 'bottom']}>
        {navigation.canGoBack() && (
          <View style={styles.header}>
            <BackArrow testID="stand-in-back" onPress={() => goBack(navigation)} />
          </View>
        )}
        <View style={styles.content}>
          <CustomFontTextView>{t(title)}</CustomFontTextView>
          {name === SETTINGS_SCREEN && (
            <Button testID="auction-logout" onPress={() => logout?.()}>
              {t('HomeScreen.logout')}
            </Button>
          )}
        </View>
      </ScreenFrame>
    );
  };
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
});
