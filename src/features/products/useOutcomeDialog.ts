import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered } from '@sellvane/platform/requests/RequestError';
import { type ExceptionContext, exceptionHandler } from '#/core/reporting';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import { useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { OP_MESSAGE_TYPE } from '#/core/vocabulary';
import { ListingRefusal } from './actions/actionsApi';
import { failed, type OpsOutcome } from './outcome';

/** The app's dialog, which can also tell what became of a purchase or another action on listings. */
export function useOutcomeDialog() {
  const dialog = useActionDialog();
  const { handleError } = useApiErrorHandler();

  const tellOutcome = ({ type, message }: OpsOutcome, onClose?: () => void) =>
    dialog.tell(translate(type === OP_MESSAGE_TYPE.SUCCESS ? 'congratulations' : 'error'), message, onClose);

  /** Tells of a failed request, in the back end's words where it has given some. */
  const tellFailure = (
    failure: unknown,
    context: ExceptionContext,
    message: string,
    onClose?: () => void,
  ) => {
    exceptionHandler(context, failure);
    // "Please try again" would be no help then.
    if (isLate(failure) || endsSession(failure)) return dialog.closeThen(() => handleError(failure))();
    if (isUnanswered(failure))
      return dialog.tell(translate('no_answer_title'), translate('no_answer'), onClose);
    tellOutcome(failed((failure instanceof ListingRefusal && failure.message) || message), onClose);
  };

  return { ...dialog, tellOutcome, tellFailure };
}
