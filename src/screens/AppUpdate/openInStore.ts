import { isAndroid, isIOS } from '@sellvane/platform/device';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import {
  APP_IDENTIFIER,
  APP_NAME,
  APP_STORE_HOST,
  APPSFLYER_APP_ID,
  STORE_LOCAL_LANG,
} from '#/core/settings';

const PLAY_STORE = 'https://play.google.com';

/** Opens the app's page in the device's store. */
export async function openInStore() {
  if (isIOS) {
    const page = `https://${APP_STORE_HOST}/${STORE_LOCAL_LANG}/app/${APP_NAME}/id${APPSFLYER_APP_ID}`;
    await openOutside(page, ExceptionContexts.APPLE_STORE_LINK_EXCEPTION);
  } else if (isAndroid) {
    const page = `${PLAY_STORE}/store/apps/details?id=${APP_IDENTIFIER}`;
    await openOutside(page, ExceptionContexts.PLAY_STORE_LINK_EXCEPTION);
  }
}
