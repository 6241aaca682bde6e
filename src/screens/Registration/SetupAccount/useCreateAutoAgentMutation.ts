import { newSince, sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { CREATE_AUTO_AGENT, getBaseUrl } from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { fetchDealerInfo } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';

/** Creates the dealer profile of the signed-in user. */
const createAutoAgentApi = (business: SetupAccountValues) =>
  sendOrFind(
    async () => {
      const answer = await fetchNext<{ data: { success?: boolean } }>(await getBaseUrl(CREATE_AUTO_AGENT), {
        method: 'POST',
        body: JSON.stringify(business),
      });
      return answerWith(answer, 'data').data;
    },
    newSince(async () => ((await fetchDealerInfo()).accounts.agent_profile_exists ? [{ success: true }] : [])),
    ([answer]) => answer!,
  );

export const useCreateAutoAgentMutation = (
  options: MutationOptions<{ success?: boolean }, SetupAccountValues>,
) => useApiMutation(createAutoAgentApi, options);
