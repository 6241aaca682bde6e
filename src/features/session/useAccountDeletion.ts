import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { clearToast } from '#/core/state/toastState';
import { useErrorToast } from '#/core/state/useErrorToast';
import { removeTokens } from '#/core/storage';
import { useDeleteAccountMutation } from './useDeleteAccountMutation';

/** Deletes the account and ends on the screen that confirms it. A refused deletion changes nothing and says so. */
export function useAccountDeletion() {
  const dispatch = useAppDispatch();
  const [deleteAccount, { isLoading }] = useDeleteAccountMutation();
  const routes = useRoutes();
  const showError = useErrorToast();

  const startDeletion = () => {
    // What a former attempt said must not stand beside the outcome of this one.
    dispatch(clearToast());
    deleteAccount().then(
      () => {
        removeTokens().catch((error: unknown) =>
          exceptionHandler(ExceptionContexts.REMOVE_TOKENS_DELETE_ACCOUNT, error),
        );
        routes.resetTo('DeleteAccountScreen');
      },
      () => showError(),
    );
  };

  return { startDeletion, isDeleting: isLoading };
}
