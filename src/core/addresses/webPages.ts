import { encode } from '#/core/base64';
import { isPaaRedirectionLongForm } from '#/core/remoteConfig';
import {
  BOT_PROTECTION_PATH,
  CONSUMER_APPSTORE_LINK,
  CONSUMER_PLAYSTORE_LINK,
  MARKETPLACE_HOST,
  ORIGIN,
  SUPPORT_EMAIL,
} from '#/core/settings';
import { getAgentType, getTesrakToken } from '#/core/storage';
import { currentLanguage } from '#/core/texts';
import { getBaseUrl, getDomainBaseUrl } from './origins';

// These pages sign the dealer in by the temporary token in their address. Keep the addresses out of logs, events and reports.
const token = () => getTesrakToken() ?? '';

/** Place an ad. */
export const PAA_REG_URL = (city = '') =>
  getDomainBaseUrl(`/${currentLanguage}/postrix/place-an-ad/?token=${token()}`, city);

export const PAA_EDIT_URL = (listingId: string | number) =>
  getBaseUrl(`/${currentLanguage}/postrix/place-an-ad/${encode(`${listingId}`)}/edit/?token=${token()}`);

/** The checkout of the auction deposit. */
export const PAYMENT_FLOW = (auctionProfileId: string | number, city = '') =>
  getDomainBaseUrl(
    `/${currentLanguage}/motors/api/auction-checkout/?auction_profile_id=${encodeURIComponent(auctionProfileId)}&token=${token()}`,
    city,
  );

/** The path of the form for a new listing. Used cars begin with their vehicle number, unless the long form is on. */
export function PAA_ADD_LISTING() {
  const isRental = getAgentType() === 'rental';
  const form = `/${currentLanguage}/place-an-ad/motors/${isRental ? 'rental' : 'used'}-cars/new/`;
  return isRental || isPaaRedirectionLongForm() ? form : `${form}vin/?funnel_page=paa`;
}

export const IMPERVA_TOKEN_URL = () => getBaseUrl(`${BOT_PROTECTION_PATH}?d=${MARKETPLACE_HOST}`);

/** The site's pages of text are the same whatever site or city the dealer has chosen. */
const SITE = ORIGIN || `https://${MARKETPLACE_HOST}`;

export const TERMS_OF_USE_URL = `${SITE}/${currentLanguage}/terms?isWebview=true`;
export const PRIVACY_POLICY_URL = `${SITE}/${currentLanguage}/privacy/?app=sellvane_cars&isWebview=true`;

/** Whether an address belongs to the marketplace's main site. */
export const isOnSite = (address: string) => new URL(address).origin === new URL(SITE).origin;

export { POSTING_GUIDELINES } from '#/core/settings';

export const SUPPORT_TEAM = `mailto:${SUPPORT_EMAIL}`;

const withSource = (link: string) => link && `${link}${link.includes('?') ? '&' : '?'}utm_source=web_banner`;

// The store pages of the marketplace's app for buyers.
export const SELLVANE_CONSUMER_APPSTORE_LINK = withSource(CONSUMER_APPSTORE_LINK);
export const SELLVANE_CONSUMER_PLAYSTORE_LINK = withSource(CONSUMER_PLAYSTORE_LINK);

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
