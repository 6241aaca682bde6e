import { DELETE_ACCOUNT, getBaseUrl } from '#/core/addresses';
import { confirmed, fetchNext } from '#/core/client';

/** Deletes the user's account. It is a GET, so it must never become a query: those are repeated and fetched ahead. */
export const deleteAccountApi = async () => confirmed(await fetchNext(await getBaseUrl(DELETE_ACCOUNT)));
