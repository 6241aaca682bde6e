import { useEffect, useEffectEvent, useState } from 'react';
import { Overlay, RISE_DURATION } from '#/components/kit';
import { Sheet, type SheetProps } from './Sheet';

export interface BottomsheetProps extends SheetProps {
  open: boolean;
  /** The user wants it gone and it has slid out; the owner answers by clearing `open`, or it comes back. */
  onClose: () => void;
}

/** A sheet that slides up from the lower edge. It never closes itself. */
export function Bottomsheet({ open, onClose, ...sheet }: BottomsheetProps) {
  const [isDismissed, setDismissed] = useState(false);
  const report = useEffectEvent(() => {
    setDismissed(false);
    if (open) onClose();
  });

  // Owners that draw the sheet only while it is open would cut its way out short if they heard of it earlier.
  useEffect(() => {
    if (!isDismissed) return;
    const timer = setTimeout(report, RISE_DURATION);
    return () => clearTimeout(timer);
  }, [isDismissed]);

  return (
    <Overlay isOpen={open && !isDismissed} onClose={() => setDismissed(true)} leaving={RISE_DURATION}>
      <Sheet {...sheet} />
    </Overlay>
  );
}
