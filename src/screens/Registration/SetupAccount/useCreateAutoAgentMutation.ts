import { byAnybody } from '@sellvane/platform/requests/sendOrFind';
import { CREATE_AUTO_AGENT } from '#/core/addresses';
import { answerWith, failureOf, send, sendOrFind } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { fetchDealerInfo } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';

/**
 * Creates the dealer profile of the signed-in user, who can have only one. Resolves with what it holds: when no answer
 * came to an earlier try, that may be what was entered then.
 */
const createAutoAgentApi = (business: SetupAccountValues) =>
  sendOrFind({
    name: 'dealer profile',
    send: async () => {
      const answer = await send<{ data: { success?: boolean } }>(CREATE_AUTO_AGENT, business);
      if (!answerWith(answer, 'data').data.success) throw failureOf(answer);
      return business;
    },
    search: byAnybody(() => findProfile(business)),
    resultOf: () => business,
  });

async function findProfile({ name_en, phone_number, agent_type }: SetupAccountValues) {
  const profile = (await fetchDealerInfo()).accounts.auto_agent;
  const isSame =
    profile?.name_en === name_en &&
    profile.phone_number === phone_number &&
    profile.agent_type === agent_type;
  return isSame ? [profile] : [];
}

export const useCreateAutoAgentMutation = (
  options: MutationOptions<SetupAccountValues, SetupAccountValues>,
) => useApiMutation(createAutoAgentApi, options);
