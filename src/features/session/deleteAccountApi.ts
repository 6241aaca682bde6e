import { kindOf } from '@sellvane/platform/requests/RequestError';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { DELETE_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { confirmed, fetchNext } from '#/core/client';
import { fetchDealerInfo } from './fetchDealerDetails';

/** Deletes the user's account. It is a GET, so it must never become a query: those are repeated and fetched ahead. */
export const deleteAccountApi = () =>
  sendOrFind<unknown>(
    async () => confirmed(await fetchNext(await getBaseUrl(DELETE_ACCOUNT))),
    // A deleted account has no session left.
    () =>
      fetchDealerInfo().then(
        () => undefined,
        failure => kindOf(failure) === 'loggedOut' || undefined,
      ),
  );
