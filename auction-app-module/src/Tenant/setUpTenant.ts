import { getTenantDetails } from '../Api/session';
import { updateHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import { getCurrentSession } from '../Session/currentSession';
import type { AuctionStore } from '../State/AuctionStore';
import { getData, setData } from '../State/deviceStorage';
import { setTenant } from '../State/tenantState';
import type { AuctionLanguage } from '../Translations/languages';
import { setUserLanguagePreferences } from '../Translations/localeState';
import { TranslationManager } from '../Translations/TranslationManager';
import { languageOf, languagesOf, type TenantLanguages } from './languages';

let latest: Promise<void> | undefined;

/** Chooses the back office and loads its tenant: the currency, the settings and the languages of the auctions. Never rejects. */
export function setUpTenant(store: AuctionStore): Promise<void> {
  const mine: Promise<void> = load(store, () => mine === latest)
    .catch(ConfigManager.report)
    .finally(() => {
      if (mine === latest) latest = undefined;
    });
  latest = mine;
  return mine;
}

/** The set-up of the start may have failed; without a tenant no amount has its currency. */
export function ensureTenant(store: AuctionStore) {
  if (!store.getState().tenant.tenant && !latest) void setUpTenant(store);
}

async function load({ dispatch }: AuctionStore, isLatest: () => boolean) {
  // The dealer's own language waits for no answer, which may be a failure.
  const chosen = await chosenLanguage().catch(() => null);
  if (chosen) speak(chosen);

  await ConfigManager.setEnvs();
  if (!ConfigManager.GEARLOFT_API_URL) return;
  const session = getCurrentSession();
  const { data, headers } = await getTenantDetails();
  if (!data?.success || !isLatest()) return;
  if (session === getCurrentSession()) updateHeaders(headers);

  const { tenant } = data;
  if (!tenant?.configuration) return;
  const languages = languagesOf(tenant.configuration);
  dispatch(setUserLanguagePreferences(languages.languages));
  const stored = chosenLanguage();
  dispatch(setTenant(tenant));
  const language = chooseLanguage(await stored, languages);
  if (language) applyLanguage(language, dispatch);
}

/** Another tab may have stored another choice, which holds there and from the next start on. */
async function chosenLanguage(): Promise<AuctionLanguage | null> {
  const language = ConfigManager.getLanguage();
  return language ? languageOf(language) : getData('locale');
}

/** The dealer's own choice goes before the tenant's default, which is kept from then on. */
function chooseLanguage(stored: AuctionLanguage | null, { languages, defaultLanguage }: TenantLanguages) {
  if (stored || !defaultLanguage || !languages.length) return stored;
  setData('locale', defaultLanguage).catch(ConfigManager.report);
  return defaultLanguage;
}

function applyLanguage(language: AuctionLanguage, dispatch: AuctionStore['dispatch']) {
  dispatch(setUserLanguagePreferences([language]));
  speak(language);
}

const speak = ({ locale }: AuctionLanguage) => void TranslationManager.getInstance().changeLanguage(locale);
