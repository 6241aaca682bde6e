import { type MutationOptions, useApiMutation } from '#/core/session';
import { deleteAccountApi } from './deleteAccountApi';

export const useDeleteAccountMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(deleteAccountApi, options);
