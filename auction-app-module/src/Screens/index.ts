// Every screen of the auctions. They are loaded together, when the first of them is shown.
import * as routes from '../Constants/RouteNames';
import { standIn } from './standIn';

// Home, alerts and negotiations
export { Tabs } from './Tabs';
export { Notification } from './Notification';
export { NegotiationScreen } from './NegotiationScreen';
export { NegotiationDetailScreen } from './NegotiationDetailScreen';

// One auction
export { OfferDetail } from './OfferDetail/OfferDetail';
export { GalleryComp } from './Pictures/GalleryComp';
export { ImageList } from './Pictures/ImageList';

// Filters and preferences
export { MainFiltersScreen } from './MainFiltersScreen';
export { PreferenceListing } from './Preferences/PreferenceListing';
export { UpdatePreferences } from './Preferences/UpdatePreferences';
export { InputSelectionList } from './SelectionLists/InputSelectionList';
export { MultiSelectionList } from './SelectionLists/MultiSelectionList';

// Bookings and profile
export const WebViewScreen = standIn(routes.WEBVIEW, 'Headers.termConditions');
export const Bookings = standIn(routes.BOOKINGS, 'TabBar.bookings');
export { SettingsScreen } from './More/SettingsScreen';
export { EditProfile } from './Profile/EditProfile';
export { CarBooking } from './CarBooking';
export const CarBookingDetailPage = standIn(routes.BOOKING_DETAILS_PAGE, 'BookCar.bookingDetail');
export { PinLocationScreen } from './PinLocation';
export const ProfileDetailScreen = standIn(routes.PROFILE_DETAIL_SCREEN, 'Profile_Detail');
export const InvoiceScreen = standIn(routes.INOVICE_SCREEN, 'Headers.invoices');
