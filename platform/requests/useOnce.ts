import { useRef, useState } from 'react';

/**
 * Lets an action run once while it is under way: further calls do nothing. This holds from the first tap on; a double
 * tap is over before a button is drawn as disabled.
 *
 *     const [placeBid, isPlacing] = useOnce(async (amount: number) => { … });
 */
export function useOnce<Inputs extends unknown[]>(action: (...inputs: Inputs) => unknown) {
  const isUnderWay = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const mark = (isOn: boolean) => {
    isUnderWay.current = isOn;
    setRunning(isOn);
  };
  const run = async (...inputs: Inputs) => {
    if (isUnderWay.current) return;
    mark(true);
    await (async () => action(...inputs))().finally(() => mark(false));
  };

  return [run, isRunning] as const;
}
