import { phoneSystem } from '@sellvane/platform/phoneSystem';

/**
 * Tells when headphones are unplugged, until what it returns is called. The audio package lets an Android phone play on
 * aloud, and an iPhone after the next return to the app.
 */
export function followHeadphones(onGone: () => void) {
  const headphones = phoneSystem().addListener('headphonesGone', onGone);
  return () => headphones.remove();
}
