import type { Page } from 'playwright-core';

/**
 * What browsers have learnt since the oldest browsers that the web build serves: Chrome 131, Firefox 128 and Safari 18.
 * For a later choice, MDN's browser-compat-data says what each version knows.
 */
const LEARNT_SINCE = {
  'Iterator.prototype':
    'drop every filter find flatMap forEach map reduce some take toArray chunks windows includes join',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  'WeakMap.prototype': 'getOrInsert getOrInsertComputed',
  'Uint8Array.prototype': 'toBase64 toHex setFromBase64 setFromHex',
  Uint8Array: 'fromBase64 fromHex',
  'DataView.prototype': 'getFloat16 setFloat16',
  'Date.prototype': 'toTemporalInstant',
  'Intl.Locale.prototype':
    'variants getCalendars getCollations getHourCycles getNumberingSystems getTextInfo getTimeZones getWeekInfo',
  'Response.prototype': 'bytes',
  'Blob.prototype': 'bytes',
  'ReadableStream.prototype': 'values',
  Intl: 'DurationFormat',
  Error: 'isError captureStackTrace',
  JSON: 'rawJSON isRawJSON',
  Math: 'f16round sumPrecise',
  Promise: 'try',
  RegExp: 'escape',
  globalThis:
    'Temporal Iterator Float16Array DisposableStack AsyncDisposableStack SuppressedError URLPattern navigation cookieStore scheduler requestIdleCallback cancelIdleCallback',
};

/** Makes the newest browser as old as those, so that whatever the app or a package of it takes for granted is missed. */
export const becomeOldest = (page: Page) =>
  page.addInitScript(learnt => {
    // The journeys' own, to see when a page is drawn.
    Object.assign(globalThis, { journeyScheduler: Reflect.get(globalThis, 'scheduler') });
    for (const [path, names] of Object.entries(learnt)) {
      const owner = path
        .split('.')
        .reduce<object>((object, key) => Reflect.get(object, key) ?? {}, globalThis);
      for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
    }
  }, LEARNT_SINCE);
