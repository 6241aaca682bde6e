// Parts of addresses by which the in-app web screen knows that a flow goes back or has ended.

export const BACK_URL_1_VERIFY_MOTORS = '/verify/motors/';
export const BACK_URL_2_EDIT = '/edit/';
export const BACK_URL_3_POSTRIX_PAA = '/postrix/place-an-ad/';
export const BACK_URL_4_NEW_VIN = '/motors/used-cars/new/vin/';
export const BACK_URL_5_PAA_CATEGORY = '/place-an-ad/pick-a-category/';
export const CLOSING_URL_1_EDIT_COMPLETE = '/edit_complete/';
export const CLOSING_URL_2_COMPLETE = '/complete/';
/** A page that loads at such an address ends the edit flow. */
export const EDIT_COMPLETE_FLOW = '/edit_complete';
export const OUT_OF_CREDITS_FLOW = 'out-of-credit';
/** The car is dearer than the package allows. */
export const OUT_OF_CAPPED_CREDITS_FLOW = 'out-of-capped-credits';

export const BACK_URL_1_PAYMENT_FLOW = '/motors/api/auction-checkout/';
export const SUCESSS_PAYMENT_FLOW = '/payment/success/';
export const FAILURE_PAYMENT_FLOW = '/payment/failed/';
