/**
 * Starts the app as soon as the browser has come to the end of its script. While the script still runs, the first error
 * makes the browser read all of it a second time, to find out where the error comes from, even if somebody catches it.
 * Expo's modules begin with such an error, and the first screen came 50 ms later.
 */
export const onceScriptIsRead = (start: () => void) => queueMicrotask(start);
