import { ConfigManager } from '../Config/ConfigManager';
import { SELLVANE_TENANT } from '../Config/tenants';

type Parameters = Record<string, unknown>;

/** The marketplace site that the dealer last signed in from, such as ".com". */
let siteExtension = '';

export function setSiteExtensionForSellvane(extension: string) {
  siteExtension = extension;
}

/** Sends an event of the auctions. The marketplace's own build reports only from its production site. */
export function triggerEvent(name: string, parameters: Parameters = {}) {
  const isSellvaneProductionEnvironment = siteExtension === '.com' && ConfigManager.isZiredoDed === 'true';
  const tenant = ConfigManager.TENANT || SELLVANE_TENANT;
  const tenantNotSellvane = tenant !== SELLVANE_TENANT;
  if (isSellvaneProductionEnvironment || tenantNotSellvane) log(name, { tenant, ...parameters });
}

export const triggerBannerClickedEvent = (parameters: Parameters) => log('qja_auction_banner', parameters);

/** @public */
export const triggerAccountSwitchedEvent = (parameters: Parameters) => log('qja_profile_switch', parameters);

function log(name: string, parameters: Parameters) {
  if (!name) return;
  try {
    ConfigManager.logEvent(name, parameters);
  } catch (failure) {
    ConfigManager.report(failure);
  }
}
