import { ConfigManager } from 'auction-app-module';
import { exceptionHandler } from '#/core/reporting';
import { routeName } from '#/core/routes';
import { logEvent } from '#/core/services/analyticsSdk';
import { FIREBASE_WEB_API_KEY, FIREBASE_WEB_DB_URL, ORIGIN, WHATSAPP_ORIGIN } from '#/core/settings';
import { getQJSiteExtension } from '#/core/storage';
import { getCatalogueLanguage } from '#/core/texts/catalogue';

/** Hands the auction module what it needs of this app. */
ConfigManager.configure({
  origin: ORIGIN,
  whatsAppOrigin: WHATSAPP_ORIGIN,
  getLanguage: getCatalogueLanguage,
  getQJSiteExtension: async () => getQJSiteExtension(),
  realtime: { apiKey: FIREBASE_WEB_API_KEY, databaseURL: FIREBASE_WEB_DB_URL },
  getExitRoute: isDealer => routeName(isDealer ? 'HomeNavigation' : 'SelectAccountScreen'),
  logEvent,
  report: (failure, context) => (context ? exceptionHandler(context, failure) : exceptionHandler(failure)),
});
