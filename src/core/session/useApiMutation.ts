import { useMutation } from '@tanstack/react-query';
import { useErrorToast } from '#/core/state/useErrorToast';
import { reactionTo } from './reactionTo';
import { useApiErrorHandler } from './useApiErrorHandler';

/**
 * A request that the user sets off. Its failure first gets the app's common reaction and then reaches the caller too:
 *
 *     const [signAgreement, { isLoading }] = useApiMutation(signAgreementApi);
 */
export function useApiMutation<Result, Input = void>(request: (input: Input) => Promise<Result>) {
  const showError = useErrorToast();
  const { handleError } = useApiErrorHandler();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: request,
    onError: error => {
      // On a weak signal the crash screen would only take away what the user has filled in.
      if (reactionTo(error) === 'crash') showError();
      else handleError(error);
    },
    // Without a network it fails at once, where the user can see it, instead of waiting for one unseen.
    networkMode: 'always',
  });
  return [mutateAsync, { isLoading: isPending }] as const;
}
