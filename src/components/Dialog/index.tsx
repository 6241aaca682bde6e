import { lazy, Suspense } from 'react';
import { useAppSelector } from '#/core/state/hooks';

const DialogContent = lazy(() => import('./DialogContent'));

/** Draws the global dialog while the store asks for it. Only its buttons close it. */
export function Dialog() {
  const dialog = useAppSelector(state => state.dialogState);
  if (!dialog.showDialog) return null;
  return (
    <Suspense fallback={null}>
      <DialogContent dialog={dialog} />
    </Suspense>
  );
}
