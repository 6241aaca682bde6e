/** Hears each time that the browser has a network again. Whether it carries anything shows only when it is used. */
export function followLineReturns(onReturn: () => void) {
  addEventListener('online', onReturn);
  return () => removeEventListener('online', onReturn);
}
