import { DELETE_ACCOUNT } from '#/core/addresses';
import { send, sendOrFind, STATUS_CODES } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { useForgetSession } from '#/core/session';
import { fetchDealerInfo } from './fetchDealerDetails';

/** Deletes the user's account. It is a GET, so it must never become a query: those are repeated and fetched ahead. */
export const deleteAccountApi = () => sendOrFind(() => send(DELETE_ACCOUNT, undefined, 'GET'), isDeleted);

/**
 * For a deleted user the back end no longer knows the access token. One that has merely expired is renewed, and if that
 * is refused, the session is over, which says nothing about the account.
 */
const isDeleted = () =>
  fetchDealerInfo().then(
    () => false,
    (failure: unknown) => {
      if (Object(failure).status === STATUS_CODES.UNAUTHORIZED) return true;
      // Nobody knows yet, so it is worth another look.
      throw failure;
    },
  );

export const useDeleteAccountMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(deleteAccountApi, options);

/** Deletes the account and ends on the screen that confirms it. A refused deletion changes nothing and says so. */
export function useAccountDeletion() {
  const routes = useRoutes();
  const forgetSession = useForgetSession();
  const [deleteAccount, { isLoading }] = useDeleteAccountMutation({
    onSuccess: () => {
      forgetSession();
      routes.resetTo('DeleteAccountScreen');
    },
  });

  return { startDeletion: () => void deleteAccount(), isDeleting: isLoading };
}
