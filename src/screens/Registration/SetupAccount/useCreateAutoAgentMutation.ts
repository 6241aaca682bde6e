import { byAnybody, sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { CREATE_AUTO_AGENT, getBaseUrl } from '#/core/addresses';
import { answerWith, failureOf, fetchNext } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { fetchDealerInfo } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';

/** Creates the dealer profile of the signed-in user, who can have only one: a different one is refused. */
const createAutoAgentApi = (business: SetupAccountValues) =>
  sendOrFind(
    async () => {
      const answer = await fetchNext<{ data: { success?: boolean } }>(await getBaseUrl(CREATE_AUTO_AGENT), {
        method: 'POST',
        body: JSON.stringify(business),
      });
      if (!answerWith(answer, 'data').data.success) throw failureOf(answer);
    },
    byAnybody(() => findProfile(business)),
  );

async function findProfile({ name_en, phone_number, agent_type }: SetupAccountValues) {
  const profile = (await fetchDealerInfo()).accounts.auto_agent;
  const isSame =
    profile?.name_en === name_en &&
    profile.phone_number === phone_number &&
    profile.agent_type === agent_type;
  return isSame ? [profile] : [];
}

export const useCreateAutoAgentMutation = (options: MutationOptions<unknown, SetupAccountValues>) =>
  useApiMutation(createAutoAgentApi, options);
