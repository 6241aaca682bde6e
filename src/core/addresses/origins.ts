import { isWeb } from '@sellvane/platform/device';
import { MARKETPLACE_DOMAIN, ORIGIN } from '#/core/settings';
import { getAgentType, getSelectedCity, getSiteExtension } from '#/core/storage';
import { pathFor } from './rentalPaths';

/** The city whose sub-domain is the marketplace's main host. */
const DEFAULT_CITY = 'dubai';

async function originOf(city: string) {
  const extension = getSiteExtension() || '.com';
  return ORIGIN || `https://${city}.${MARKETPLACE_DOMAIN}${extension}`;
}

/** The address of a call to the marketplace. Rental agents are served by paths of their own. */
export async function getBaseUrl(path: string) {
  const origin = isWeb ? location.origin : await originOf(DEFAULT_CITY);
  return origin + pathFor(getAgentType(), path);
}

/** The address of a web page on a city's sub-domain. The city that the dealer has chosen goes before the one given. */
export async function getDomainBaseUrl(path: string, city = '', fullOrigin = '') {
  return (fullOrigin || (await originOf(getSelectedCity() || city || DEFAULT_CITY))) + path;
}

/** Path and query of an address that an answer has named. Calls carry the session's tokens, so nothing else of it counts. */
export const pathOf = (address: string) =>
  `/${address.replace(/^([a-z][a-z\d+.-]*:)?\/\/[^/?#]*/i, '').replace(/^\/+/, '')}`;
