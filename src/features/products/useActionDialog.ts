/*
 * Drives one dialog in the store through the steps of an action. A caller shows a question, calls
 * wait while the request runs, and ends with tellOutcome, tellFailure or close. All but wait go
 * through set, which writes the dialog anew, so each step replaces the one before. Failures are
 * sorted by kind before anything is told.
 */
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { type ExceptionContext, exceptionHandler } from '#/core/reporting';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import {
  type DialogAction,
  type DialogState,
  setDialogLoading,
  updateDialogState,
} from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { OP_MESSAGE_TYPE } from '#/core/vocabulary';
import { ListingRefusal } from './actions/actionsApi';
import { failed, type OpsOutcome } from './outcome';

/**
 * The callback is handed over as it is. closeThen makes one that closes the dialog first.
 */
export const cancelButton = (callback: () => void, testID = 'dialog-cancel-btn'): DialogAction => ({
  label: translate('cancel'),
  testID,
  buttonType: 'outline',
  callback,
});

export const confirmButton = (callback: () => void, testID = 'dialog-confirm-btn'): DialogAction => ({
  label: translate('confirm'),
  testID,
  buttonType: 'solid',
  callback,
});

type Content = DialogState['dialogMsg'];

/** The course of an action in the shared dialog: the question, a spinner, then what became of it. */
export function useActionDialog() {
  const dispatch = useAppDispatch();
  const { handleError } = useApiErrorHandler({ keepsScreen: true });

  // The defaults come before the given fields, so no title, button or spinner of the last step is
  // left over. That is also how a spinner started by wait ends: the next call sets dialogLoading
  // back to false.
  const set = (dialog: Partial<DialogState>) =>
    void dispatch(
      updateDialogState({
        showDialog: false,
        dialogTitle: null,
        dialogMsg: null,
        dialogActions: [],
        dialogLoading: false,
        ...dialog,
      }),
    );
  const close = () => set({});
  const show = (
    dialogTitle: Content,
    dialogMsg: Content,
    dialogActions: DialogAction[],
    alignItems?: DialogState['alignItems'],
  ) => set({ showDialog: true, dialogTitle, dialogMsg, dialogActions, alignItems });

  /** Ends the dialog, then goes on. */
  const closeThen = (next?: () => void) => () => {
    // Closing comes first because next may open a dialog of its own. In the other order close
    // would wipe that one out.
    close();
    next?.();
  };

  /** A dialog that can only be closed. */
  const tell = (title: string, message: Content, onClose?: () => void) =>
    show(title, message, [
      {
        label: translate('close'),
        testID: 'dialog-close-btn',
        buttonType: 'solid',
        callback: closeThen(onClose),
      },
    ]);

  const tellOutcome = ({ type, message }: OpsOutcome, onClose?: () => void) =>
    tell(translate(type === OP_MESSAGE_TYPE.SUCCESS ? 'congratulations' : 'error'), message, onClose);

  /** Tells of a failed request, in the back end's words where it has given some. */
  const tellFailure = (
    failure: unknown,
    context: ExceptionContext,
    message: string,
    onClose?: () => void,
  ) => {
    // Reported before the cases part, so a failure that shows no message is recorded too.
    exceptionHandler(context, failure);
    // "Please try again" would be no help then.
    if (isLate(failure) || endsSession(failure)) return closeThen(() => handleError(failure))();
    // Whether the action was done is unknown here, so neither success nor the caller's failure
    // message would be true.
    if (isUnanswered(failure)) return tell(translate('no_answer_title'), translate('no_answer'), onClose);
    // Only the words of a ListingRefusal reach the dealer. Another failure, or a refusal with an
    // empty message, falls back to the caller's message.
    tellOutcome(failed((failure instanceof ListingRefusal && failure.message) || message), onClose);
  };

  // Changes the loading flag alone; the question stays in the state until the next step replaces
  // it.
  const wait = () => void dispatch(setDialogLoading(true));

  return { show, wait, close, closeThen, tell, tellOutcome, tellFailure };
}
