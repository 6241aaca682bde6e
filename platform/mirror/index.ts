import { reloadAppAsync } from 'expo';
import { I18nManager } from 'react-native';

/** The layout direction of this run. It never changes while the app runs. */
export const isRTL = I18nManager.isRTL;

/** Takes effect at the next start. */
export function forceLayoutDirection(rtl: boolean) {
  I18nManager.allowRTL(rtl);
  I18nManager.forceRTL(rtl);
}

export function restartApp() {
  void reloadAppAsync();
}
