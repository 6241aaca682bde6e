/** What a journey says of itself when its page has crashed, or the whole browser. */
export const CRASHED = 'The browser has crashed.';

/** Reports the tests that failed, for `journeys.mjs`. */
export default async function* reportFailures(events) {
  const failures = [];
  let last;
  for await (const { type, data } of events) {
    if (type === 'test:pass') last = undefined;
    if (type === 'test:fail') failures.push((last = { name: data.name, file: data.file, hasCrashed: false }));
    // It follows the result of its test.
    if (type === 'test:diagnostic' && data.message === CRASHED && last) last.hasCrashed = true;
  }
  yield JSON.stringify(failures);
}
