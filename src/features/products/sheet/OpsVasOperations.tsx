import { useOnce } from '@sellvane/platform/requests/useOnce';
import { Center, Spinner } from '#/components/kit';
import { SheetOrModal } from '#/components/SheetOrModal';
import { ExceptionContexts } from '#/core/reporting';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { cancelOpsDialog, closeOpsDialog, type OpsVasPayload } from '../opsDialogState';
import { useOutcomeDialog } from '../outcome';
import { OpsCreditInfoView } from './OpsCreditInfoView';
import { useQuote } from './useQuote';

/** The product sheet: it quotes the price, asks, runs the operation once and tells what became of it. */
export function OpsVasOperations() {
  const payload = useAppSelector(state => state.opsDialogState.opsDialogPayload);
  return payload ? <Operation payload={payload} /> : null;
}

function Operation({ payload }: { payload: OpsVasPayload }) {
  const dispatch = useAppDispatch();
  const dialog = useOutcomeDialog();
  const creditsData = useQuote(payload);

  const [confirm, isConfirming] = useOnce(async (choice: Parameters<OpsVasPayload['onConfirm']>[0]) => {
    try {
      const outcome = await payload.onConfirm(choice);
      if (outcome) dialog.tellOutcome(outcome);
    } catch (failure) {
      const { OPS_VAS_OPERATION_HANDLER_EXCEPTION } = ExceptionContexts;
      dialog.tellFailure(failure, OPS_VAS_OPERATION_HANDLER_EXCEPTION, payload.failureMessage);
    }
    dispatch(closeOpsDialog());
  });

  const cancel = () => dispatch(cancelOpsDialog());

  return (
    <SheetOrModal
      open
      title={payload.title}
      modalWidth={payload.listings.length > 1 ? 714 : 500}
      // It stays while the purchase is under way: opened anew, it would sell the same thing again.
      isDismissible={!isConfirming}
      isScrollView={false}
      onClose={cancel}
    >
      {creditsData && !isConfirming ? (
        <OpsCreditInfoView
          payload={payload}
          creditsData={creditsData}
          onApply={isAutoVas => void confirm({ isAutoVas, creditsData })}
          onCancel={cancel}
        />
      ) : (
        // As high as the price for one car, so that the sheet does not grow under a finger.
        <Center h={294}>
          <Spinner />
        </Center>
      )}
    </SheetOrModal>
  );
}
