import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { type ExceptionContext, exceptionHandler } from '#/core/reporting';
import { endsSession, textOfNoAnswer, useApiErrorHandler } from '#/core/requests';
import { useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { OP_MESSAGE_TYPE } from '#/core/vocabulary';
import { ListingRefusal } from './actions/actionsApi';
import { type Boost, BOOST_WORDS } from './products';

/** What became of an action, as its last dialog tells it. */
export interface OpsOutcome {
  type: keyof typeof OP_MESSAGE_TYPE;
  message: string;
}

export const succeeded = (message: string): OpsOutcome => ({ type: OP_MESSAGE_TYPE.SUCCESS, message });
export const failed = (message: string): OpsOutcome => ({ type: OP_MESSAGE_TYPE.FAILURE, message });

/** The outcome of a product that `done` of `total` listings got: one at least. */
export function changeApplyProductMessage(product: Boost, done: number, total: number): OpsOutcome {
  const word = BOOST_WORDS[product];
  if (done === total) return succeeded(translate(`listing_${word}_success`));
  return {
    type: OP_MESSAGE_TYPE.PARTIAL,
    message: translate(`listing_${word}_partial`, { failed: `${total - done}`, total: `${total}` }),
  };
}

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
    const noAnswer = textOfNoAnswer(failure);
    if (noAnswer) return dialog.tell(translate('no_answer_title'), translate(noAnswer), onClose);
    tellOutcome(failed((failure instanceof ListingRefusal && failure.message) || message), onClose);
  };

  return { ...dialog, tellOutcome, tellFailure };
}
