import { lazyScreen } from '@sellvane/platform/navigation/lazyScreen';
import { useAppSelector } from '#/core/state/hooks';

const Sheet = lazyScreen(() => import('./sheet/OpsVasOperations'), 'OpsVasOperations');

/** Draws the product sheet while the store asks for it. */
export function OpsDialog() {
  const isShown = useAppSelector(state => state.opsDialogState.opsDialogPayload !== undefined);
  return isShown ? <Sheet /> : null;
}
