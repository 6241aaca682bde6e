import { CREATE_AUTO_AGENT, getBaseUrl } from '#/core/addresses';
import { fetchNext } from '#/core/client';
import { useApiMutation } from '#/core/session';
import type { SetupAccountValues } from './setupAccountSchema';

/** Creates the dealer profile of the signed-in user. */
const createAutoAgentApi = async (business: SetupAccountValues) =>
  fetchNext<{ data: { success?: boolean } }>(await getBaseUrl(CREATE_AUTO_AGENT), {
    method: 'POST',
    body: JSON.stringify(business),
  });

export const useCreateAutoAgentMutation = () => useApiMutation(createAutoAgentApi);
