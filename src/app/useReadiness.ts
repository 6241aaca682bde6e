import { useEffect, useEffectEvent, useState } from 'react';
import { exceptionHandler } from '#/core/reporting';
import { hasMigratedFromAsyncStorage, migrateFromAsyncStorage } from '#/core/storage';
import { Language, setCatalogueLanguage, useLanguage } from '#/core/texts';
import { fontsLoading } from './fonts';

/**
 * True once fonts, language and stored keys are ready. A step that fails is reported and the start goes on without
 * it: a system font, English texts or a fresh sign-in serve the dealer better than an empty screen.
 */
export function useReadiness() {
  const { setDefaultLang } = useLanguage();
  const [areFontsLoaded, setFontsLoaded] = useState(false);
  const [isLanguageReady, setLanguageReady] = useState(false);
  const [isMigrated, setMigrated] = useState(hasMigratedFromAsyncStorage);

  const prepare = useEffectEvent(() => {
    void fontsLoading.then(() => setFontsLoaded(true));

    void setDefaultLang()
      .catch((error: unknown) => {
        exceptionHandler(error);
        return Language.EN;
      })
      .then(language => {
        setCatalogueLanguage(language);
        setLanguageReady(true);
      });

    if (!isMigrated) {
      migrateFromAsyncStorage()
        .catch(exceptionHandler)
        .finally(() => setMigrated(true));
    }
  });
  useEffect(() => prepare(), []);

  return areFontsLoaded && isLanguageReady && isMigrated;
}
