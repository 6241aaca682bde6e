import type { ChangeKind } from '@sellvane/platform/requests/changes';
import { CREATE_AUTO_AGENT } from '#/core/addresses';
import { answerWith, change, failureOf, send } from '#/core/client';
import { fetchDealerInfo } from './fetchDealerDetails';

/** What somebody says of their business to become a dealer. */
export interface Business {
  name_en: string;
  phone_number: string;
  agent_type: string;
}

/** A user can have only one dealer profile. */
export const creatingDealerProfile: ChangeKind<Business, Partial<Business> & { id: string }, void> = {
  name: 'dealer profile',
  async look() {
    const { name_en, phone_number, agent_type } = (await fetchDealerInfo()).accounts.auto_agent ?? {};
    return [{ id: 'profile', name_en, phone_number, agent_type }];
  },
  isAsChosen: (profile, { name_en, phone_number, agent_type }) =>
    profile.name_en === name_en && profile.phone_number === phone_number && profile.agent_type === agent_type,
};

/** Resolves with what the profile holds: that may be what was entered at an earlier try. */
export const createDealerProfile = <Entered extends Business>(business: Entered) =>
  change(creatingDealerProfile, business, async () => {
    const answer = await send<{ data: { success?: boolean } }>(CREATE_AUTO_AGENT, business);
    if (!answerWith(answer, 'data').data.success) throw failureOf(answer);
  });
