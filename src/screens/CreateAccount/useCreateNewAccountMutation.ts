import { useMutation } from '@tanstack/react-query';
import { createNewAccountApi } from './createNewAccountApi';

/** Its failures are the form's to tell: the common reaction to a time-out would cost the guest all that was typed. */
export function useCreateNewAccountMutation() {
  const { mutateAsync, isPending } = useMutation({
    mutationFn: createNewAccountApi,
    networkMode: 'always',
  });
  return [mutateAsync, { isLoading: isPending }] as const;
}
