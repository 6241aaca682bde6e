import { I18nManager, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import * as routes from './Constants/RouteNames';
import { goBack } from './Navigation/navigateUsingHook';
import type { AuctionScreen } from './Navigation/withSuspense';
import { Colors } from './Theme/Colors';
import { FontFamily } from './Theme/FontFamily';
import { FontSize } from './Theme/FontSize';
import { MetricsSizes } from './Theme/MetricsSizes';
import { TranslationManager } from './Translations';

/** The auction screens that are still to be built, each with the text that stands for it. */
const missing: Record<string, string> = {
  [routes.TABS]: 'TabBar.auctions',
  [routes.INPUT_SELECTION_LIST]: 'Headers.selectionList',
  [routes.MULTI_SELECTION_LIST]: 'FilterScreen.makeModel',
  [routes.OFFER_DETAIL]: 'OfferDetail.carDetail',
  [routes.GALLERY]: 'BookCar.gallery',
  [routes.IMAGE_LIST]: 'BookCar.gallery',
  [routes.WEBVIEW]: 'Headers.termConditions',
  [routes.BOOKINGS]: 'TabBar.bookings',
  [routes.NOTIFICATION]: 'TabBar.alerts',
  [routes.SETTINGS_SCREEN]: 'TabBar.more',
  [routes.EDIT_PROFILE]: 'Headers.editProfile',
  [routes.BOOK_CAR]: 'BookCar.carBooking',
  [routes.BOOKING_DETAILS_PAGE]: 'BookCar.bookingDetail',
  [routes.PIN_LOCATION_SCREEN]: 'BookCar.selectLocation',
  [routes.MAIN_FILTERS_SCREEN]: 'Headers.filterScreen',
  [routes.PROFILE_DETAIL_SCREEN]: 'Profile_Detail',
  [routes.NEGOTIATIONS_SCREEN]: 'Headers.negotiations',
  [routes.NEGOTIATIONS_DETATL_SCREEN]: 'Headers.negotiation',
  [routes.INOVICE_SCREEN]: 'Headers.invoices',
  [routes.UPDATE_PREFERENCES]: 'UpdatePreferences.Update Preferences',
  [routes.PREFERENCES_LISTING]: 'Headers.preferences',
};

export const standIns: Record<string, AuctionScreen> = Object.fromEntries(
  Object.entries(missing).map(([name, title]) => [name, standIn(name, title)]),
);

function standIn(name: string, title: string): AuctionScreen {
  return function StandIn({ navigation, route }) {
    const { t } = TranslationManager.getInstance();
    const { logout } = (route.params ?? {}) as { logout?: () => void };
    return (
      <SafeAreaView style={styles.screen} testID={`stand-in-${name}`}>
        {navigation.canGoBack() && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Back"
            testID="stand-in-back"
            style={styles.back}
            onPress={() => goBack(navigation)}
          >
            <Text style={styles.arrow}>{I18nManager.isRTL ? '→' : '←'}</Text>
          </Pressable>
        )}
        <View style={styles.content}>
          <Text style={styles.title}>{t(title)}</Text>
          {name === routes.TABS && (
            <Pressable
              accessibilityRole="button"
              testID="auction-logout"
              style={styles.logout}
              onPress={() => logout?.()}
            >
              <Text style={styles.logoutText}>{t('HomeScreen.logout')}</Text>
            </Pressable>
          )}
        </View>
      </SafeAreaView>
    );
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  arrow: { fontSize: 24, color: Colors.text },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: MetricsSizes.extraLarge,
    gap: MetricsSizes.extraLarge,
  },
  title: {
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.headerFontSize,
    color: Colors.text,
    textAlign: 'center',
  },
  logout: {
    height: MetricsSizes.buttonHeight,
    minWidth: 160,
    borderRadius: 5,
    backgroundColor: Colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logoutText: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, color: Colors.white },
});
