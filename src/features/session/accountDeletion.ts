import { kindOf } from '@sellvane/platform/requests/RequestError';
import { byAnybody, sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { DELETE_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { confirmed, fetchNext } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { useForgetSession } from '#/core/session';
import { fetchDealerInfo } from './fetchDealerDetails';

/** Deletes the user's account. It is a GET, so it must never become a query: those are repeated and fetched ahead. */
export const deleteAccountApi = () =>
  sendOrFind(
    async () => confirmed(await fetchNext(await getBaseUrl(DELETE_ACCOUNT))),
    // A deleted account has no session left.
    byAnybody(() =>
      fetchDealerInfo().then(
        () => [],
        failure => (kindOf(failure) === 'loggedOut' ? [failure] : []),
      ),
    ),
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
