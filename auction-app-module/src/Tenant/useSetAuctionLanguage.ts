import { ConfigManager } from '../Config/ConfigManager';
import { setData } from '../State/deviceStorage';
import { useAuctionStore } from '../State/hooks';
import { setUserSelectedLanguage } from '../Translations/localeState';
import { TranslationManager } from '../Translations/TranslationManager';
import { languageOf } from './languages';
import { setUpTenant } from './setUpTenant';

/** Switches the texts of the auctions; the layout direction is the host's. Resolves once the choice is stored. */
export function useSetAuctionLanguage() {
  const { dispatch } = useAuctionStore();
  return (code: string) => {
    const language = languageOf(code);
    dispatch(setUserSelectedLanguage(language));
    void TranslationManager.getInstance().changeLanguage(language.locale);
    return setData('locale', language).catch(ConfigManager.report);
  };
}

export function useSetTenantInRedux() {
  const store = useAuctionStore();
  return () => setUpTenant(store);
}
