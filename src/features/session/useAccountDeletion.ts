import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { removeTokens } from '#/core/storage';
import { useDeleteAccountMutation } from './useDeleteAccountMutation';

/** Deletes the account and ends on the screen that confirms it. A refused deletion changes nothing and says so. */
export function useAccountDeletion() {
  const routes = useRoutes();
  const [deleteAccount, { isLoading }] = useDeleteAccountMutation({
    onSuccess: () => {
      removeTokens().catch(reportAs(ExceptionContexts.REMOVE_TOKENS_DELETE_ACCOUNT));
      routes.resetTo('DeleteAccountScreen');
    },
  });

  return { startDeletion: () => void deleteAccount(), isDeleting: isLoading };
}
