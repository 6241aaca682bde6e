import { createInstance, type i18n } from 'i18next';
import { EN } from './languages';
import { localeResources } from './localeResources';

/** Gives the auctions their texts. Apart from the host's texts, with a language of its own. */
export class TranslationManager {
  private static instance?: i18n;

  static getInstance(): i18n {
    if (!TranslationManager.instance) {
      TranslationManager.instance = createInstance();
      void TranslationManager.instance.init({
        lng: EN,
        fallbackLng: EN,
        resources: localeResources,
        initAsync: false,
        nsSeparator: false,
        interpolation: { escapeValue: false },
      });
    }
    return TranslationManager.instance;
  }
}
