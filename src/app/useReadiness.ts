import { TranslationManager } from 'auction-app-module';
import { useEffect, useEffectEvent, useState } from 'react';
import { exceptionHandler } from '#/core/reporting';
import { hasMigratedFromAsyncStorage, migrateFromAsyncStorage } from '#/core/storage';
import { Language, setCatalogueLanguage, useLanguage } from '#/core/texts';
import { fontsLoading } from './fonts';

/**
 * True once fonts, stored keys and language are ready. A step that fails is reported and the start goes on without
 * it: a system font, English texts or a fresh sign-in serve the dealer better than an empty screen.
 */
export function useReadiness() {
  const { setDefaultLang } = useLanguage();
  const [areFontsLoaded, setFontsLoaded] = useState(false);
  const [areKeysReady, setKeysReady] = useState(false);

  const readKeys = async () => {
    // The language is among the keys that an earlier version kept elsewhere: nothing is read before they are moved.
    if (!hasMigratedFromAsyncStorage) await migrateFromAsyncStorage().catch(exceptionHandler);
    const language = await setDefaultLang().catch((error: unknown) => {
      exceptionHandler(error);
      return Language.EN;
    });
    setCatalogueLanguage(language);
    void TranslationManager.getInstance().changeLanguage(language);
    setKeysReady(true);
  };

  const prepare = useEffectEvent(() => {
    void fontsLoading.then(() => setFontsLoaded(true));
    void readKeys();
  });
  useEffect(() => prepare(), []);

  return areFontsLoaded && areKeysReady;
}
