import { followLineReturns } from './lineReturns';

/** For another try: waits until there is a network again, or for so many milliseconds if any are given. */
export const lineIsBackOrAfter = (pause: number | undefined) =>
  new Promise<void>(resolve => {
    const goOn = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const stop = followLineReturns(goOn);
    const timer = pause === undefined ? undefined : setTimeout(goOn, pause);
  });
