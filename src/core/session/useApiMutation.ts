import { useOnce } from '@sellvane/platform/requests/useOnce';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { useApiErrorHandler } from './useApiErrorHandler';

export interface MutationOptions<Result, Input> {
  /** What follows a good answer. The change counts as under way until a promise that it returns has settled. */
  onSuccess?: (result: Result, input: Input) => unknown;
  /** Tells of a failure that the app does not recognise, in place of the error toast. */
  explain?: (failure: unknown, input: Input) => void;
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
  { onSuccess, explain, onFailure }: MutationOptions<Result, NoInfer<Input>> = {},
) {
  const { handleError } = useApiErrorHandler({ keepsScreen: true });

  const [mutate, isLoading] = useOnce((input: Input) =>
    request(input)
      .then(result => onSuccess?.(result, input))
      .catch((failure: unknown) => {
        if (isLate(failure)) return;
        handleError(failure, explain && (() => explain(failure, input)));
        onFailure?.(failure, input);
      }),
  );

  return [mutate, { isLoading }] as const;
}
