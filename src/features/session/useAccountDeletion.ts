import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { useErrorToast } from '#/core/state/useErrorToast';
import { removeTokens } from '#/core/storage';
import { useDeleteAccountMutation } from './useDeleteAccountMutation';

/** Deletes the account and ends on the screen that confirms it. A refused deletion changes nothing and says so. */
export function useAccountDeletion() {
  const [deleteAccount, { isLoading }] = useDeleteAccountMutation();
  const routes = useRoutes();
  const showError = useErrorToast();

  const startDeletion = () => {
    deleteAccount().then(
      () => {
        removeTokens().catch(reportAs(ExceptionContexts.REMOVE_TOKENS_DELETE_ACCOUNT));
        routes.resetTo('DeleteAccountScreen');
      },
      () => showError(),
    );
  };

  return { startDeletion, isDeleting: isLoading };
}
