import { useSetAuctionLanguage } from 'auction-app-module';
import { type LanguageCode, useLanguage } from '#/core/texts';

/** Gives the dealer side and the auctions one language. Without `force`, the running language causes no restart. */
export function useSwitchLanguage() {
  const { changeLang } = useLanguage();
  const setAuctionLanguage = useSetAuctionLanguage();

  return async (language: LanguageCode, force: boolean) => {
    // The restart would overtake this write, and the auctions would come back in the former language.
    await setAuctionLanguage(language);
    await changeLang(language, force);
  };
}
