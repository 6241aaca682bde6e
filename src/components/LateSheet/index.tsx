import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { CloseButton } from '#/components/CloseButton';
import { Modal, ModalBackdrop, ModalContent } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { type RootState, useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';

interface SheetFailureProps {
  onRetry: () => void;
  onClose: () => void;
}

/** In place of a sheet whose code could not be loaded. */
export function SheetFailure({ onRetry, onClose }: SheetFailureProps) {
  return (
    <Modal isOpen accessibilityLabel={translate('oops')} onClose={onClose}>
      <ModalBackdrop />
      <ModalContent bg="$white" w={340} maxWidth="100%" pb="$4">
        <CloseButton testID="late-sheet-close" iconSize="md" alignSelf="flex-end" m="$3" onPress={onClose} />
        <LoadFailure onRetry={onRetry} />
      </ModalContent>
    </Modal>
  );
}

/**
 * A sheet that the store calls up, whose code is loaded when it first opens. `close` is what takes it out of the store
 * again.
 */
export function lateSheet<Family, Name extends keyof Family>(
  load: () => Promise<Family>,
  name: Name,
  close: () => UnknownAction | ThunkAction<void, RootState, undefined, UnknownAction>,
) {
  return lazyPart(load, name, null, function Failure({ onRetry }) {
    const dispatch = useAppDispatch();
    return <SheetFailure onRetry={onRetry} onClose={() => void dispatch(close())} />;
  });
}
