import { encode } from '#/core/base64';
import { isPaaRedirectionLongForm } from '#/core/remoteConfig';
import { BOT_PROTECTION_PATH, MARKETPLACE_HOST, ORIGIN } from '#/core/settings';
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
