import { restartApp } from '@sellvane/platform/mirror';
import { readClaims } from '#/core/client/claims';
import { queryClient } from '#/core/queryClient';
import { ACCESS_TOKEN, getAccountId, removeQueryCache, STORAGE, storage } from '#/core/storage';

/** For whom the stored session acts, by the keys that tell it. A renewed token still names the same user. */
const readers: Record<string, () => unknown> = {
  [ACCESS_TOKEN]: () => readClaims()?.user_data?.user_id,
  [STORAGE.CURRENT_ACCOUNT_WITH_PERMISSIONS]: getAccountId,
};
const keys = Object.keys(readers);

/**
 * The tabs of a browser share one stored session, and every request goes by it. When another tab signs out, or chooses
 * another agency, this one would go on showing the former one's cars while it spends the new one's credits. So it starts anew.
 */
export function followOtherTabs() {
  const own = new Map(keys.map(key => [key, readers[key]!()]));
  // Browsers tell a tab of the others' changes only, the store of its own ones only.
  storage.addOnValueChangedListener(key => {
    if (own.has(key)) own.set(key, readers[key]!());
  });

  const follow = () => {
    if (keys.every(key => readers[key]!() === own.get(key))) return;
    // The other tab goes on writing keys, and this one hears of each. Restarting it again meanwhile has crashed Chromium.
    window.removeEventListener('storage', follow);
    // The next start must not find what this tab has loaded for the former agency.
    queryClient.clear();
    removeQueryCache();
    restartApp();
  };
  window.addEventListener('storage', follow);
  // A page that the browser's back button brings back has not been told.
  window.addEventListener('pageshow', follow);
}
