/** @public */
export const EMPTY_STRING = '';

/** Seconds before its end from which an auction counts as ending soon. */
export const ENDING_SOON_THRESHOLD = 300;
export const TAB_LIVE = 'live';
export const TAB_UPCOMING = 'upcoming';
/** Type of the alert that a relationship manager was assigned. */
export const DRE_ASSIGNED = 'dre_assigned';

// Keys of the filter form's fields.
export const ENDING_SOON = 'endingSoon';
export const RECENTLY_ADDED = 'recentlyAdded';
export const STATUS = 'status';
export const MAKE = 'make';
export const MODEL = 'model';
export const VARIANT = 'variant';

// Ends of the filter's and the preferences' ranges. A saved range that spans them all restricts nothing.
export const DEFAULT_MIN_YEAR = 2000;
export const DEFAULT_MAX_YEAR = new Date().getFullYear();
export const DEFAULT_MIN_MILEAGE = 1;
export const DEFAULT_MAX_MILEAGE = 500_000;
export const DEFAULT_MIN_PRICE = 1;
export const DEFAULT_MAX_PRICE = 2_000_000;
/** The regional specification that a new preference starts with. */
export const GCC_SPEC_SLUG = 'gcc-specs';

// How a field of the filter and preference forms is drawn.
export const INPUT_FIELD = 'inputField';
export const INPUT_SELECTOR_VIEW = 'inputSelectorView';
export const SELECTION_LIST_VIEW = 'selectionListView';
export const CUSTOM_SLIDER = 'customSlider';
export const SINGLE_SELECT_INPUT_FIELD = 'singleSelectInputField';
export const MULTI_SELECT_CHIP_SELECTOR = 'MULTI_SELECT_CHIP_SELECTOR';

// Contents of the bottom sheet.
export const SINGLE_SELECT_BOTTOM_SHEET = 'SINGLE_SELECT_BOTTOM_SHEET';
export const MULTI_SELECT_BOTTOM_SHEET = 'MultiSelectBottomSheet';
export const INFORMATION_BOTTOM_SHEET = 'INFORMATION_BOTTOM_SHEET';
export const PREFERENCE_BOTTOM_SHEET = 'PREFERENCE_BOTTOM_SHEET';
export const INPUT_BOTTOM_SHEET = 'InputBottomSheet';
export const MILEAGE_BOTTOM_SHEET = 'MileageBottomSheet';
export const LOG_OUT_BOTTOM_SHEET = 'Log out Bottom Sheet';
export const DELETE_ACCOUNT_BOTTOM_SHEET = 'DELETE_ACCOUNT_BOTTOM_SHEET';
export const UPLOAD_PICTURE_BOTTOM_SHEET = 'Avatars';
export const BID_BOTTOM_SHEET = 'BID_BOTTOM_SHEET';
export const AUTO_BID_BOTTOM_SHEET = 'AUTO_BID_BOTTOM_SHEET';
export const ACCEPT_BOTTOM_SHEET = 'ACCEPT_BOTTOM_SHEET';
export const COUNTER_OFFER_BOTTOM_SHEET = 'COUNTER_OFFER_BOTTOM_SHEET';

// Where a negotiation stands, and what the bidder can do about it.
export const PENDING_SLUG = 'pending';
export const PENDING_SLUG_NEGO = PENDING_SLUG;
export const ACCEPTED_SLUG = 'accepted';
export const REJECTED_SLUG = 'rejected';
export const TIMEOUT_SLUG = 'timeout';
export const REJECTED_CYCLE_SLUG = 'rejected-auction-cycle';
export const ACCEPT = 'ACCEPT';
export const COUNTER = 'COUNTER';
/** @public */
export const CANCEL = 'CANCEL';

// Sources of a picture or document.
export const CAMERA = 'Camera';
export const GALLERY = 'Gallery';
export const FILES = 'Files';
export const DELETE_FILE = 'Delete';

// Kinds of attachments, and the back office's names for them.
export const AVATAR = 'Avatar';
export const EMIRATE_IDS = 'EmirateIds';
export const PAYMENT_PROOF = 'payment_proofs';
export const SINGLE_PAYMENT_PROOF = 'payment_proof';
export const DOCUMENTS_ATTACHMENT_TYPE = 'documents';
export const EMIRATE_ID_FRONT_SLUG = 'emirates-id-front';
export const EMIRATE_ID_BACK_SLUG = 'emirates-id-back';

/** Longest side of an uploaded picture, in pixels. */
export const IMAGE_MAX_DIMENSIONS = 800;
/** JPEG quality of an uploaded picture, in percent. */
export const COMPRESSION_FACTOR = 90;

// Booking a car.
export const PICK_UP_DELIVERY = 'pick_up_delivery';
export const DOOR_STEP_DELIVERY = 'door_step_delivery';
export const TIME_YEAR_DAY_MONTH_DATE_FORMAT = 'hh:mm a, MMM DD, YYYY';
export const EMAIL_REGEX =
  /^([^<>()[\].,;:\s@"]+(\.[^<>()[\].,;:\s@"]+)*|".+")@([^<>()[\].,;:\s@"]+\.)+[^<>()[\].,;:\s@"]{2,}$/;
export const SELLVANE_PHONE_REGEX = /^00[1-9][\d\-().]{7,32}$/;
