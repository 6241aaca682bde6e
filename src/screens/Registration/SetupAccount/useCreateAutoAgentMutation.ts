import { CREATE_AUTO_AGENT } from '#/core/addresses';
import { answerWith, failureOf, send, sendOrFind } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { fetchDealerInfo } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';

async function sendDealerProfile(business: SetupAccountValues) {
  const answer = await send<{ data: { success?: boolean } }>(CREATE_AUTO_AGENT, business);
  if (!answerWith(answer, 'data').data.success) throw failureOf(answer);
  return business.agent_type;
}

/** A user can have only one dealer profile. Resolves with its kind, which may have been chosen at an earlier try. */
const createDealerProfile = (business: SetupAccountValues) =>
  sendOrFind(
    () => sendDealerProfile(business),
    async () => {
      const { agent_profile_exists, auto_agent } = (await fetchDealerInfo()).accounts;
      return agent_profile_exists && (auto_agent?.agent_type ?? business.agent_type);
    },
  );

export const useCreateAutoAgentMutation = (options: MutationOptions<string, SetupAccountValues>) =>
  useApiMutation(createDealerProfile, options);
