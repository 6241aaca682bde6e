/**
 * Every picture of the auction screens, made from assets/sources/auction by `node scripts/makePictures.mjs auction`.
 *
 * - The files are larger than they are shown: always give a width and a height, and fit with "contain".
 * - An icon is one colour on nothing, so any tint works. Icons share a grid of 24 and a line of 1.75; the small
 *   marks (back, cross, plus, minus, ticks, price arrows, star) fill their box instead.
 * - Arrows are drawn for English, and whoever shows one turns it for Arabic.
 * - Only screens import this file: through the module's index it would be loaded at every start.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import type { ImageRequireSource as Picture } from 'react-native';

// Logos and flags
export const IC_SELLVANE_MAIN: Picture = require('./ic_sellvane_main.png');
export const IC_QUORRA_AUTOS: Picture = require('./ic_quorra_autos.png');
export const IC_QUORRA_LB_AUTOS: Picture = require('./ic_quorra_lb_mainLogo.png');
export const IC_QUORRA_LB_AUTOS_HEADER = IC_QUORRA_LB_AUTOS;
export const IC_POWERED_BY_HALVEX_AUTOS: Picture = require('./powered_by_halvexautos.png');
export const IC_PAKISTAN: Picture = require('./ic_pakistan.png');
export const IC_LEBANON: Picture = require('./ic_lebanon_flag.png');

// The tab bar
export const IC_AUCTIONS: Picture = require('./ic_auctions.png');
export const IC_OFFERS_TAB: Picture = require('./ic_offer_tag.png');
export const IC_ALERTS_TAB: Picture = require('./ic_alert.png');
export const IC_MORE: Picture = require('./ic_more.png');

// Controls
/** A chevron that points left and fills 9 by 18. */
export const IC_NEW_BACK: Picture = require('./ic_new_back.png');
export const IC_RIGHT_ARROW: Picture = require('./ic_right_arrow.png');
export const IC_SMALL_ARROW: Picture = require('./ic_small_arrow.png');
export const IC_CROSS: Picture = require('./ic_cross.png');
export const IC_PLUS: Picture = require('./ic_plus.png');
export const IC_MINUS: Picture = require('./ic_minus.png');
export const IC_CHECK: Picture = require('./ic_check.png');
/** White, for coloured discs. */
export const IC_TICK: Picture = require('./ic_tick.png');
export const IC_WHITE_TICK_MARK: Picture = require('./ic_white_tick_mark.png');
export const IC_CIRCLED_TICK: Picture = require('./ic_circled_tick.png');
export const IC_CIRCLED_INFO: Picture = require('./ic_circled_info.png');
export const IC_INFO = IC_CIRCLED_INFO;
export const IC_SEARCH: Picture = require('./ic_search.png');
export const IC_FILTERS: Picture = require('./ic_filters.png');
export const IC_SETTINGS: Picture = require('./ic_settings.png');
export const IC_LOCK: Picture = require('./ic_lock.png');
export const IC_EMAIL: Picture = require('./ic_email.png');
/** An open eye. */
export const IC_HIDE_PASSWORD: Picture = require('./ic_hide_password.png');
export const IC_SHOW_PASSWORD: Picture = require('./ic_unhide_password.png');
export const IC_DELETE: Picture = require('./ic_delete.png');
export const IC_DELETE_ICON = IC_DELETE;
export const IC_NEW_DELELTE = IC_DELETE;
export const IC_RESET_ICON: Picture = require('./ic_reset.png');
export const IC_COPY: Picture = require('./ic_copy.png');
export const IC_COPY_TEXT = IC_COPY;

// Empty states: 200 square, with room at the foot for a title that is pulled up against them
export const IC_NO_RESULT: Picture = require('./ic_no_result.png');
export const IC_NO_NOTIFICATIONS: Picture = require('./ic_no_notifications.png');
export const IC_NO_OFFER: Picture = require('./ic_no_offer.png');
export const IC_PREFERENCE_MENU: Picture = require('./ic_preference_menu.png');
export const IC_PREFERENCE_MENU_SHEET_ICON: Picture = require('./IC_PREFERENCE_MENU_SHEET_ICON.png');
export const IC_ACCOUNT_UNDER_REVIEW: Picture = require('./ic_account_under_review.png');

// Other illustrations
export const IC_AUTO_BID: Picture = require('./ic_auto_bid.png');
export const IC_CAR_WITH_BACKGROUND: Picture = require('./ic_car_with_background.png');
export const IC_NO_THUMBNAIL_PLACEHOLDER: Picture = require('./ic_no_thumbnail_placeholder.png');
/** A banner of 344 by 124 whose car stands at the end, clear of the text. */
export const IC_CAR_BACKGROUND: Picture = directed(
  require('./ic_car_background.png'),
  require('./ic_car_background-rtl.png'),
);

// Auction cards
export const IC_STAR: Picture = require('./ic_star.png');
export const IC_NON_GCC: Picture = require('./ic_non_gcc.png');
export const IC_NON_GCC_ARABIC: Picture = require('./ic_non_gcc_arabic.png');
export const IC_TIME_CLOCK: Picture = require('./ic_time_clock.png');
export const IC_CLOCK = IC_TIME_CLOCK;
export const IC_PRICE_UP: Picture = require('./ic_price_up.png');
export const IC_PRICE_DOWN: Picture = require('./ic_price_down.png');
export const IC_PAUSE: Picture = require('./ic_pause.png');

// A car and its inspection report
export const IC_CAR: Picture = require('./ic_car.png');
export const IC_CAR_DETAIL: Picture = require('./ic_car_detail.png');
export const IC_CAR_FEATURES: Picture = require('./ic_car_features.png');
export const IC_EXTERIOR_ICON: Picture = require('./ic_exterior_icon.png');
export const IC_COMMENT: Picture = require('./ic_comment.png');
export const IC_CHASSIS: Picture = require('./ic_chassis.png');
export const IC_CAR_ASSEMBLY = IC_CHASSIS;
export const IC_GREY_MILEAGE: Picture = require('./ic_grey_mileage.png');
export const IC_NEW_MILEAGE = IC_GREY_MILEAGE;
export const IC_GEAR: Picture = require('./ic_gear.png');
export const IC_NEW_TRANSMISSION = IC_GEAR;
export const IC_ENGINE: Picture = require('./ic_engine.png');
export const IC_IMAGE_VIEW_ICON: Picture = require('./ic_image_view_icon.png');

// Buying preferences
export const IC_CAR_MAKE: Picture = require('./ic_car_make.png');
export const IC_MODEL_YEAR: Picture = require('./ic_calendar.png');
export const IC_PRICE: Picture = require('./ic_price.png');
export const IC_POPULAR_ICON: Picture = require('./ic_popular_icon.png');
export const IC_NEW_MENU: Picture = require('./ic_new_menu.png');
export const IC_EDIT_NEW: Picture = require('./ic_edit_new.png');

// Makes: marks of our own, not the makers' logos
export const IC_AUDI: Picture = require('./ic_audi.png');
export const IC_BMW: Picture = require('./ic_bmw.png');
export const IC_JAGUAR: Picture = require('./ic_jaguar.png');
export const IC_LANDROVER: Picture = require('./ic_landrover.png');
export const IC_BENTLEY: Picture = require('./ic_bentley.png');
export const IC_VOLKSWAGON: Picture = require('./ic_VolksWagon.png');
export const IC_MERC: Picture = require('./ic_merc.png');
export const IC_FORD: Picture = require('./ic_Ford.png');
export const IC_HYUNDAI: Picture = require('./ic_Hyundai.png');
export const IC_PORSCHE: Picture = require('./ic_porsche.png');

// Alerts: 40 square, each on its own disc
export const IC_AUCTION_WON: Picture = require('./ic_auction_won.png');
export const IC_AUCTION_STARTED = IC_AUCTION_WON;
export const IC_OFFER_EXTENDED: Picture = require('./ic_offer_extended.png');
export const IC_OFFER_ENDED: Picture = require('./ic_offer_ended.png');
export const IC_OFFER_TOPPED: Picture = require('./ic_offer_topped.png');
export const IC_DRE_ASSIGNED: Picture = require('./ic_DreAssigned.png');

// The More tab and the profile
export const IC_PROFILE_ROUND: Picture = require('./ic_profile_round.png');
export const IC_INVOICES: Picture = require('./ic_invoice.png');
export const IC_NEGOTAIONS: Picture = require('./ic_negotaions.png');
export const IC_PREFERENCES: Picture = require('./ic_preferences.png');
export const IC_TERM: Picture = require('./ic_term.png');
export const IC_USER_PROFILE: Picture = require('./ic_user_profile.png');
/** A white pencil with the margin that a badge of 26 needs. */
export const IC_EDIT: Picture = require('./ic_edit.png');
export const IC_NEW_CAMERA: Picture = require('./ic_new_camera.png');
export const IC_NEW_GALLERY: Picture = require('./ic_new_gallery.png');
export const IC_WHATSAPP: Picture = require('./ic_whatsapp.png');
/** Lies on its side: it stands upright once turned by 270 degrees, or by 90 in Arabic. */
export const IC_CALL: Picture = directed(require('./ic_call.png'), require('./ic_call-rtl.png'));

// Booking a car
export const IC_FIXED_FEES: Picture = require('./ic_block.png');
export const IC_ADDITIONAL_FEES: Picture = require('./ic_additional_fees.png');
export const IC_MAP_PIN: Picture = require('./ic_map_pin.png');
/** The marker on the map, 32 by 40; its tip is the middle of the lower edge. */
export const IC_LOCATION: Picture = require('./ic_location.png');
export const IC_MY_LOCATION: Picture = require('./ic_my_location.png');
export const IC_ID_FRONT: Picture = require('./ic_id_front.png');
export const IC_ID_BACK: Picture = require('./ic_id_back.png');
/** An arrow up, out of a tray: it marks an upload field. */
export const IC_DOWNLOAD: Picture = require('./ic_download.png');

// A booking's details
export const IC_BOOKING_AMOUNT: Picture = require('./ic_booking_amount.png');
export const IC_BOOKING_REF_NO: Picture = require('./ic_booking_refno.png');
export const IC_BOOKING_CAR_REF_NO: Picture = require('./ic_booking_car_refno.png');
export const IC_BOOKING_BUYER_LEAD: Picture = require('./ic_booking_buyerLead.png');
export const IC_CRM_PAYMENT_REF_NO: Picture = require('./ic_crm_payment_refno.png');
export const IC_DISCOUNT: Picture = require('./ic_discount.png');
export const IC_BOOKING_CREATED_DATE: Picture = require('./ic_booking_createdat.png');
export const IC_INVENTORY_TAG: Picture = require('./ic_inventory_tag.png');
export const IC_LOCATION_TAG = IC_MAP_PIN;
export const IC_DROP_OFF_LOCATION: Picture = require('./ic_dropOff_location.png');
export const IC_OPEN_FOLDER: Picture = require('./ic_folder_open.png');
