import { lateSheet } from '#/components/LateSheet';
import { useAppSelector } from '#/core/state/hooks';
import { cancelOpsDialog } from './opsDialogState';

const Sheet = lateSheet(() => import('./sheet/OpsVasOperations'), 'OpsVasOperations', cancelOpsDialog);

/** Draws the product sheet while the store asks for it. */
export function OpsDialog() {
  const isShown = useAppSelector(state => state.opsDialogState.opsDialogPayload !== undefined);
  return isShown ? <Sheet /> : null;
}
