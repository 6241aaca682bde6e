// Every screen of the auctions. They are loaded together, when the first of them is shown.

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
export { WebViewScreen } from './Invoices/WebViewScreen';
export { Bookings } from './Bookings/Bookings';
export { SettingsScreen } from './More/SettingsScreen';
export { EditProfile } from './Profile/EditProfile';
export { CarBooking } from './CarBooking';
export { CarBookingDetailPage } from './BookingDetail/CarBookingDetailPage';
export { PinLocationScreen } from './PinLocation';
export { ProfileDetailScreen } from './Profile/ProfileDetailScreen';
export { InvoiceScreen } from './Invoices/InvoiceScreen';
