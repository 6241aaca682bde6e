import { useApiMutation } from '#/core/session';
import { deleteAccountApi } from './deleteAccountApi';

export const useDeleteAccountMutation = () => useApiMutation(deleteAccountApi);
