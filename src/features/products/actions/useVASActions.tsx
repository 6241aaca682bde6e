import { whenMade } from '@sellvane/platform/requests/sendOrFind';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import type { ComponentType } from 'react';
import { ExceptionContexts } from '#/core/reporting';
import { cancelButton, confirmButton, setDialogActions } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { type OpsOutcome, useOutcomeDialog } from '../outcome';

interface VASActionOptions<Message> {
  title: string;
  message: Message;
  /** Sends the request. It resolves with the legacy ids of the listings for which it was done. */
  onConfirm: () => Promise<number[]>;
  onCancel: () => void;
  onSuccess: (doneIds: number[]) => OpsOutcome;
  failureMessage: string;
}

/** Tells the reason that the dealer has given so far; an empty one is none. */
export type ReasonForm = ComponentType<{ setReason: (reason: string) => void }>;

/** Asks before an action on listings, sends it once and tells what became of it. */
export function useVASActions() {
  const dispatch = useAppDispatch();
  const dialog = useOutcomeDialog();

  const [run] = useOnce(({ onConfirm, onSuccess, failureMessage }: VASActionOptions<unknown>) => {
    dialog.wait();
    return whenMade(onConfirm(), (doneIds, isLater) => {
      const outcome = onSuccess(doneIds);
      if (isLater) dialog.tellLateOutcome(outcome);
      else dialog.tellOutcome(outcome);
    }).catch((failure: unknown) =>
      dialog.tellFailure(failure, ExceptionContexts.VAS_OPERATION_HANDLER_EXCEPTION, failureMessage),
    );
  });

  const buttons = (options: VASActionOptions<unknown>, mayConfirm: boolean) => [
    cancelButton(dialog.closeThen(options.onCancel)),
    mayConfirm
      ? confirmButton(() => void run(options))
      : { ...confirmButton(() => {}, 'dialog-deactivate-confirm-disabled-btn'), disabled: true },
  ];

  return {
    VASAction: (options: VASActionOptions<string>) =>
      dialog.show(options.title, options.message, buttons(options, true)),

    /** Cannot be confirmed without a reason. The reason itself goes nowhere. */
    PauseVASAction: (options: VASActionOptions<ReasonForm>) => {
      const setReason = (reason: string) =>
        dispatch(setDialogActions(buttons(options, reason.trim() !== '')));
      dialog.show(options.title, <options.message setReason={setReason} />, buttons(options, false));
    },
  };
}
