import { DEALER_INFO_API_URL_V2, getBaseUrl } from '#/core/addresses';
import { answerWith, fetchNext } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { saveAgentType, saveDealerInfo } from '#/core/storage';
import { AGENT_ACCOUNT_TYPE } from '#/core/vocabulary';
import { createRequestThunk } from '#/core/state/createRequestThunk';
import type { DealerInformation, UserAccountsInfo } from './types';

export const agentTypeOf = ({ is_rental_agent }: UserAccountsInfo) =>
  is_rental_agent ? AGENT_ACCOUNT_TYPE.RENTAL : AGENT_ACCOUNT_TYPE.SALES;

export async function fetchDealerInfo() {
  const answer = await fetchNext<DealerInformation>(await getBaseUrl(DEALER_INFO_API_URL_V2));
  return answerWith(answer, 'accounts');
}

/** Fetches what the session knows about the dealer. A refusal leaves the state as it was. */
export const fetchDealerDetails = createRequestThunk('auth/fetchDealerDetails', async () => {
  const answer = await fetchDealerInfo();
  remember(answer).catch(reportAs(ExceptionContexts.SAVE_DEALER_INFO));
  return answer;
});

/** Requests and analytics read these from the device: they must be there when the state has changed. */
async function remember({ agent_info, accounts }: DealerInformation) {
  saveAgentType(agentTypeOf(accounts));
  if (agent_info) await saveDealerInfo(accounts.auto_agent ?? accounts.rental_agent ?? {});
}
