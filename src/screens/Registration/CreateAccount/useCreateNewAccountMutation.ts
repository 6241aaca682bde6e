import { type MutationOptions, useApiMutation } from '#/core/session';
import { createNewAccountApi, type NewUser } from './createNewAccountApi';

export const useCreateNewAccountMutation = (options: MutationOptions<unknown, NewUser>) =>
  useApiMutation(createNewAccountApi, options);
