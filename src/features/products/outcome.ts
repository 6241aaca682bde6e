import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { AppState } from 'react-native';
import { type ExceptionContext, exceptionHandler } from '#/core/reporting';
import { endsSession, textOfNoAnswer, useApiErrorHandler } from '#/core/requests';
import { useActionDialog } from '#/core/state/dialogState';
import { type RootState, useAppDispatch } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import { sessionMark } from '#/core/storage';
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

/** The outcome of a product that `done` of `total` listings got: one at least. If it is vague, nobody knows which. */
export function changeApplyProductMessage(
  product: Boost,
  done: number,
  total: number,
  isVague = false,
): OpsOutcome {
  const word = BOOST_WORDS[product];
  const success = translate(`listing_${word}_success`);
  if (isVague) return succeeded(`${success} ${translate('some_left_out')}`);
  if (done === total) return succeeded(success);
  return {
    type: OP_MESSAGE_TYPE.PARTIAL,
    message: translate(`listing_${word}_partial`, { failed: `${total - done}`, total: `${total}` }),
  };
}

/** The app's dialog, which can also tell what became of a purchase or another action on listings. */
export function useOutcomeDialog() {
  const dispatch = useAppDispatch();
  const dialog = useActionDialog();
  const showToast = useShowToast();
  const { handleError } = useApiErrorHandler();

  const isGood = ({ type }: OpsOutcome) => type === OP_MESSAGE_TYPE.SUCCESS;
  const titleOf = (outcome: OpsOutcome) => translate(isGood(outcome) ? 'congratulations' : 'error');
  const tellOutcome = (outcome: OpsOutcome, onClose?: () => void) =>
    dialog.tell(titleOf(outcome), outcome.message, onClose);

  /** Tells it by a toast, as soon as somebody can read it: not over a dialog, which may be about something else. */
  const tellLateOutcome = (outcome: OpsOutcome, session = sessionMark()) =>
    dispatch((_: unknown, getState: () => RootState) => {
      if (sessionMark() !== session) return;
      const { dialogState, toastState } = getState();
      if (dialogState.showDialog || toastState.showToast || AppState.currentState === 'background')
        setTimeout(() => tellLateOutcome(outcome, session), 1000);
      else showToast(isGood(outcome) ? 'success' : 'error', { title: '', message: outcome.message });
    });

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

  return { ...dialog, tellOutcome, tellLateOutcome, tellFailure };
}
