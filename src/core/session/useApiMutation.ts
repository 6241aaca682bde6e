import { useMutation } from '@tanstack/react-query';
import { useMildErrorHandler } from './useMildErrorHandler';

/**
 * A request that the user sets off. Its failure first gets the app's common reaction and then reaches the caller too:
 *
 *     const [signAgreement, { isLoading }] = useApiMutation(signAgreementApi);
 */
export function useApiMutation<Result, Input = void>(request: (input: Input) => Promise<Result>) {
  const handleError = useMildErrorHandler();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: request,
    // What the app does not recognise is for the caller to explain.
    onError: error => handleError(error, () => {}),
    // Without a network it fails at once, where the user can see it, instead of waiting for one unseen.
    networkMode: 'always',
  });
  return [mutateAsync, { isLoading: isPending }] as const;
}
