import { useOnce } from '@sellvane/platform/requests/useOnce';
import type { ComponentType } from 'react';
import { ExceptionContexts } from '#/core/reporting';
import { cancelButton, confirmButton, setDialogActions } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { type OpsOutcome, useOutcomeDialog } from '../outcome';

interface VASActionOptions<Message> {
  title: string;
  message: Message;
  /** Does it, and resolves with what to tell. */
  onConfirm: () => Promise<OpsOutcome>;
  onCancel: () => void;
  failureMessage: string;
}

/** Tells the reason that the dealer has given so far; an empty one is none. */
export type ReasonForm = ComponentType<{ setReason: (reason: string) => void }>;

/** Asks before an action on listings, sends it once and tells what became of it. */
export function useVASActions() {
  const dispatch = useAppDispatch();
  const dialog = useOutcomeDialog();

  const [run] = useOnce(async ({ onConfirm, failureMessage }: VASActionOptions<unknown>) => {
    dialog.wait();
    try {
      dialog.tellOutcome(await onConfirm());
    } catch (failure) {
      dialog.tellFailure(failure, ExceptionContexts.VAS_OPERATION_HANDLER_EXCEPTION, failureMessage);
    }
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
