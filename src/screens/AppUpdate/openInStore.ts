import { Linking } from 'react-native';
import { isAndroid, isIOS } from '#/core/device';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { APP_IDENTIFIER, APP_NAME, APPSFLYER_APP_ID, STORE_LOCAL_LANG } from '#/core/settings';

const APP_STORE = 'https://apps.apple.com';
const PLAY_STORE = 'https://play.google.com';

/** Opens the app's page in the device's store. */
export async function openInStore() {
  if (isIOS) {
    await Linking.openURL(`${APP_STORE}/${STORE_LOCAL_LANG}/app/${APP_NAME}/id${APPSFLYER_APP_ID}`).catch(
      error => exceptionHandler(ExceptionContexts.APPLE_STORE_LINK_EXCEPTION, error),
    );
  } else if (isAndroid) {
    await Linking.openURL(`${PLAY_STORE}/store/apps/details?id=${APP_IDENTIFIER}`).catch(error =>
      exceptionHandler(ExceptionContexts.PLAY_STORE_LINK_EXCEPTION, error),
    );
  }
}
