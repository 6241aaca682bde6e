import { isWeb } from '@sellvane/platform/device';

/** In the web build the cookies belong to the page. The phone preview forgets them as a phone does. */
export async function clearAll() {
  if (isWeb) return;
  for (const cookie of document.cookie.split('; ')) {
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}
