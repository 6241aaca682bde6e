import { useAppSelector } from '#/core/state/hooks';
import { DialogContent } from './DialogContent';

/**
 * Draws the global dialog while the store asks for it. No press beside it closes it. Its code is there from the start: it
 * tells what became of a purchase, also when the connection is gone by then.
 */
export function Dialog() {
  const dialog = useAppSelector(state => state.dialogState);
  return dialog.showDialog ? <DialogContent dialog={dialog} /> : null;
}
