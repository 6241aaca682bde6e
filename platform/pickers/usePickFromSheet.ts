import { useState } from 'react';
import { isDrawnByBrowser, isIOS } from '../device';
import { useOnceClosed } from '../overlay/useOnceClosed';
import { useOnce } from '../requests/useOnce';

/** Our windows lie above everything that an iPhone's system shows in the app. */
const isSheetInTheWay = isIOS && !isDrawnByBrowser;

/**
 * Opens a picker from a sheet, one at a time: phones call a second one a failure. `isAside` says that the sheet must be
 * closed meanwhile. It comes back when nothing was picked, unless `pick` has told its owner to close it.
 *
 *     const [pick, isAside] = usePickFromSheet(async () => { … });
 *     <Bottomsheet open={open && !isAside}>
 */
export function usePickFromSheet<Inputs extends unknown[]>(pick: (...inputs: Inputs) => Promise<unknown>) {
  const onceClosed = useOnceClosed();
  const [isAside, setAside] = useState(false);
  const [run] = useOnce(async (...inputs: Inputs) => {
    // Browsers open a chooser only within the tap that asks for it.
    if (!isSheetInTheWay) return pick(...inputs);
    setAside(true);
    await new Promise<void>(onceClosed);
    await pick(...inputs).finally(() => setAside(false));
  });
  return [run, isAside] as const;
}
