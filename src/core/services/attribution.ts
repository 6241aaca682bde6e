import { ExceptionContexts, reportAs } from '#/core/reporting';
import { APPSFLYER_APP_ID, APPSFLYER_DEV_KEY, BUILD_TYPE } from '#/core/settings';
import { hasNativeModule } from './native';

/** Tells which campaign brought the user. Starts without being waited for. */
export function initAppsFlyer() {
  if (!APPSFLYER_DEV_KEY || !hasNativeModule('RNAppsFlyer')) return;
  const { default: appsFlyer } = require('react-native-appsflyer') as typeof import('react-native-appsflyer');
  appsFlyer
    .initSdk({
      devKey: APPSFLYER_DEV_KEY,
      appId: APPSFLYER_APP_ID,
      // The SDK's log names the user's device.
      isDebug: BUILD_TYPE !== 'production',
    })
    .catch(reportAs(ExceptionContexts.APPS_FLYER_EXCEPTION));
}
