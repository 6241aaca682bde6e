import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lazyScreen } from '@sellvane/platform/navigation/lazyScreen';
import * as routes from '../Constants/RouteNames';

const loadScreens = () => import('../Screens');

type ScreenName = keyof Awaited<ReturnType<typeof loadScreens>>;

const route = (name: string, screen: ScreenName, options?: NativeStackNavigationOptions) => ({
  name,
  component: lazyScreen(loadScreens, screen),
  screenOptions: { headerShown: false, ...options },
});

/** The screens that the host adds to its signed-in stack, in this order, each with its logout routine as the parameter `logout`. */
export const AUCTION_APP_ROUTES = [
  route(routes.TABS, 'Tabs', { gestureEnabled: false }),
  route(routes.INPUT_SELECTION_LIST, 'InputSelectionList'),
  route(routes.MULTI_SELECTION_LIST, 'MultiSelectionList'),
  route(routes.OFFER_DETAIL, 'OfferDetail'),
  route(routes.GALLERY, 'GalleryComp'),
  route(routes.IMAGE_LIST, 'ImageList'),
  route(routes.WEBVIEW, 'WebViewScreen'),
  route(routes.BOOKINGS, 'Bookings'),
  route(routes.NOTIFICATION, 'Notification'),
  route(routes.SETTINGS_SCREEN, 'SettingsScreen'),
  route(routes.EDIT_PROFILE, 'EditProfile'),
  route(routes.BOOK_CAR, 'CarBooking'),
  route(routes.BOOKING_DETAILS_PAGE, 'CarBookingDetailPage'),
  route(routes.PIN_LOCATION_SCREEN, 'PinLocationScreen'),
  route(routes.MAIN_FILTERS_SCREEN, 'MainFiltersScreen'),
  route(routes.PROFILE_DETAIL_SCREEN, 'ProfileDetailScreen'),
  route(routes.NEGOTIATIONS_SCREEN, 'NegotiationScreen'),
  route(routes.NEGOTIATIONS_DETATL_SCREEN, 'NegotiationDetailScreen'),
  route(routes.INOVICE_SCREEN, 'InvoiceScreen'),
  route(routes.UPDATE_PREFERENCES, 'UpdatePreferences'),
  route(routes.PREFERENCES_LISTING, 'PreferenceListing'),
];
