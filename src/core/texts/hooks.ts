import { forceLayoutDirection, isRTL, restartApp } from '@sellvane/platform/mirror';
import { EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { getLanguagePreference, setLanguagePreference } from '#/core/storage';
import { translate } from './catalogue';
import { currentLanguage, Language, type LanguageCode } from './Language';

// The language never changes while the app runs. So these always return the same, which can be imported as well.
/** @public */
export const useFormatMessage = () => translate;
/** @public */
export const useCurrentLanguage = () => currentLanguage;
/** @public */
export const useIsRTL = () => isRTL;

/**
 * The language of a run follows its layout direction, which is fixed when the app starts. So a switch stores the
 * choice, asks for its direction and starts the app anew.
 */
export function useLanguage() {
  const lang = currentLanguage;

  /** The language that this run takes its texts from. Puts the next start right when the direction does not fit. */
  async function setDefaultLang(): Promise<LanguageCode> {
    const chosen = getLanguagePreference() === Language.AR ? Language.AR : Language.EN;
    if (chosen !== lang) forceLayoutDirection(chosen === Language.AR);
    return chosen;
  }

  /** Without `force`, picking the running language does nothing. */
  async function changeLang(language: LanguageCode, force = true) {
    if (!force && language === lang) return;

    trackEvent(
      'EVENT_NAME_CHANGE_LANGUAGE',
      {
        pagetype: EVENTS.PAGE_TYPE_MY_ACCOUNT,
        pagegroup: EVENTS.PAGE_GROUP_ACCOUNT_SETTINGS,
        language,
      },
      ExceptionContexts.CHANGE_LANG_EXCEPTION,
    );

    setLanguagePreference(language);
    forceLayoutDirection(language === Language.AR);
    restartApp();
  }

  return { lang, changeLang, setDefaultLang, Language };
}
