import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lazyScreen } from '@sellvane/platform/navigation/lazyScreen';
import * as routes from '../Constants/RouteNames';

const loadScreens = () => import('../Screens');

type ScreenName = keyof Awaited<ReturnType<typeof loadScreens>>;

type Route = Exclude<(typeof routes)[keyof typeof routes], typeof routes.AUCTION_SCREEN>;

/** What draws each route. */
const screens: Record<Route, ScreenName> = {
  [routes.TABS]: 'Tabs',
  [routes.INPUT_SELECTION_LIST]: 'InputSelectionList',
  [routes.MULTI_SELECTION_LIST]: 'MultiSelectionList',
  [routes.OFFER_DETAIL]: 'OfferDetail',
  [routes.GALLERY]: 'GalleryComp',
  [routes.IMAGE_LIST]: 'ImageList',
  [routes.WEBVIEW]: 'WebViewScreen',
  [routes.BOOKINGS]: 'Bookings',
  [routes.NOTIFICATION]: 'Notification',
  [routes.SETTINGS_SCREEN]: 'SettingsScreen',
  [routes.EDIT_PROFILE]: 'EditProfile',
  [routes.BOOK_CAR]: 'CarBooking',
  [routes.BOOKING_DETAILS_PAGE]: 'CarBookingDetailPage',
  [routes.PIN_LOCATION_SCREEN]: 'PinLocationScreen',
  [routes.MAIN_FILTERS_SCREEN]: 'MainFiltersScreen',
  [routes.PROFILE_DETAIL_SCREEN]: 'ProfileDetailScreen',
  [routes.NEGOTIATIONS_SCREEN]: 'NegotiationScreen',
  [routes.NEGOTIATIONS_DETATL_SCREEN]: 'NegotiationDetailScreen',
  [routes.INOVICE_SCREEN]: 'InvoiceScreen',
  [routes.UPDATE_PREFERENCES]: 'UpdatePreferences',
  [routes.PREFERENCES_LISTING]: 'PreferenceListing',
};

/** The screens that the host adds to its signed-in stack, in this order, each with its logout routine as the parameter `logout`. */
export const AUCTION_APP_ROUTES = Object.entries(screens).map(([name, screen]) => {
  const screenOptions: NativeStackNavigationOptions = {
    headerShown: false,
    // Nobody swipes out of the auctions by accident.
    ...(name === routes.TABS && { gestureEnabled: false }),
  };
  return { name, component: lazyScreen(loadScreens, screen), screenOptions };
});
