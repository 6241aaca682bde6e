/** The routes of the auction screens. Some carry no prefix and share the host's name space; some are misspelt, and pushes name them so. */
export const TABS = 'AUCTION/Tabs';
/** A tab of the tab bar, not a route of the host's stack. */
export const AUCTION_SCREEN = 'AUCTION/auction_tab';
export const INPUT_SELECTION_LIST = 'AUCTION/InputSelectionList';
export const MULTI_SELECTION_LIST = 'AUCTION/MultiSelectionList';
export const OFFER_DETAIL = 'AUCTION/OfferDetail';
export const GALLERY = 'AUCTION/Gallery';
export const IMAGE_LIST = 'AUCTION/ImageList';
export const WEBVIEW = 'AUCTION/WebViewScreen';
export const BOOKINGS = 'AUCTION/Bookings';
export const SETTINGS_SCREEN = 'AUCTION/SettingsScreen';
export const EDIT_PROFILE = 'AUCTION/EditProfile';
export const BOOK_CAR = 'AUCTION/CarBooking';
export const NOTIFICATION = 'Notification';
export const BOOKING_DETAILS_PAGE = 'CarBookingDetailPage';
export const PIN_LOCATION_SCREEN = 'PinLocationScreen';
export const MAIN_FILTERS_SCREEN = 'MainFilterScreen';
export const PROFILE_DETAIL_SCREEN = 'ProfileDetailScreen';
export const NEGOTIATIONS_SCREEN = 'NEGOTIATIONS_SCREEN';
export const NEGOTIATIONS_DETATL_SCREEN = 'NEGOTIATIONS_DETATL_SCREEN';
export const INOVICE_SCREEN = 'INOVICE_SCREEN';
export const UPDATE_PREFERENCES = 'UPDATE_PREFERENCES';
export const PREFERENCES_LISTING = 'PREFERENCES_LISTING';
