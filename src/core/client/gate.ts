/** Holds requests back while it is shut. Opening it lets all that wait go on together, in the order in which they came. */
export function createGate() {
  let isShut = false;
  let waiting: (() => void)[] = [];

  return {
    isShut: () => isShut,
    shut() {
      isShut = true;
    },
    open() {
      isShut = false;
      const released = waiting;
      waiting = [];
      released.forEach(goOn => goOn());
    },
    opened: () => new Promise<void>(goOn => waiting.push(goOn)),
  };
}
