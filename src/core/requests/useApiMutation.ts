import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { kindOf, type RequestError } from '@sellvane/platform/requests/RequestError';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useCloseToast, useShowToast } from '#/core/state/toastState';
import { textOfNoAnswer } from './textOfNoAnswer';
import { useApiErrorHandler } from './useApiErrorHandler';

export interface MutationOptions<Result, Input> {
  /** What follows a good answer. The change counts as under way until a promise that it returns has settled. */
  onSuccess?: (result: Result, input: Input) => unknown;
  /** Tells of a refusal, in place of the error toast. */
  onRefused?: (refusal: RequestError, input: Input) => void;
  /** Tells that no answer came, in place of the toast that says so. The change may have gone through all the same. */
  onUnanswered?: (failure: unknown, input: Input) => void;
  /** Tidies up after any failure, once it was told. */
  onFailure?: (failure: unknown, input: Input) => void;
}

/**
 * A change that the user sets off. It runs once however often it is tapped, and never rejects: every failure is told,
 * and the screen stays.
 *
 *     const [saveUser, { isLoading }] = useApiMutation(saveUserApi, { onSuccess: routes.goBack });
 */
export function useApiMutation<Result, Input = void>(
  request: (input: Input) => Promise<Result>,
  { onSuccess, onRefused, onUnanswered, onFailure }: MutationOptions<Result, NoInfer<Input>> = {},
) {
  const showToast = useShowToast();
  const closeToast = useCloseToast();
  const { handleError } = useApiErrorHandler();

  const tell = (failure: unknown, input: Input) => {
    const noAnswer = textOfNoAnswer(failure);
    if (noAnswer) {
      if (onUnanswered) onUnanswered(failure, input);
      else showToast('error', noAnswer);
    } else if (onRefused && kindOf(failure) === 'refused') {
      handleError(failure, () => onRefused(failure as RequestError, input));
    } else {
      handleError(failure);
    }
  };
  const [mutate, isLoading] = useOnce((input: Input) => {
    closeToast();
    return request(input)
      .then(result => onSuccess?.(result, input))
      .catch((failure: unknown) => {
        if (isLate(failure)) return;
        tell(failure, input);
        onFailure?.(failure, input);
      });
  });

  return [mutate, { isLoading }] as const;
}
