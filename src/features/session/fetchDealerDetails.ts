import { DEALER_INFO_API_URL_V2 } from '#/core/addresses';
import { answerWith, blockerError, read } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { createRequestThunk } from '#/core/state/createRequestThunk';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { saveAgentType, saveDealerInfo } from '#/core/storage';
import { AGENT_ACCOUNT_TYPE } from '#/core/vocabulary';
import { auctionProfileOf } from './hooks';
import type { DealerInformation, UserAccountsInfo } from './types';

export const agentTypeOf = ({ is_rental_agent }: UserAccountsInfo) =>
  is_rental_agent ? AGENT_ACCOUNT_TYPE.RENTAL : AGENT_ACCOUNT_TYPE.SALES;

export async function fetchDealerInfo(signal?: AbortSignal) {
  return answerWith(await read<DealerInformation>(DEALER_INFO_API_URL_V2, signal), 'accounts');
}

/** Fetches what the session knows about the dealer. A refusal leaves the state as it was. */
export const fetchDealerDetails = createRequestThunk('auth/fetchDealerDetails', async (_: void, signal) => {
  const answer = await fetchDealerInfo(signal);
  remember(answer).catch(reportAs(ExceptionContexts.SAVE_DEALER_INFO));
  return answer;
});

/** Requests and analytics read these from the device: they must be there when the state has changed. */
async function remember({ agent_info, accounts }: DealerInformation) {
  saveAgentType(agentTypeOf(accounts));
  if (agent_info) saveDealerInfo(accounts.auto_agent ?? accounts.rental_agent ?? {});
}

/** Fetches the dealer's details anew. False when that failed: the app has reacted to it, and nothing else may follow. */
export function useRefreshDetails() {
  const dispatch = useAppDispatch();
  const { handleError } = useApiErrorHandler({ replacesScreen: true });

  return async () => {
    const details = await dispatch(fetchDealerDetails());
    if (!fetchDealerDetails.rejected.match(details)) return true;
    handleError(details.error, () => handleError(blockerError()));
    return false;
  };
}

interface Details {
  /** With one package, a price is quoted before anything is bought. */
  isOnePackage: boolean;
  /** Nothing for a dealer without an auction account. */
  auctionStatus: string | undefined;
}

/**
 * Runs what costs something, or opens an account, once the dealer's details are known. Right after a change of agency
 * they are still on their way, or could not be had: then they are asked for again.
 *
 *     withDetails(({ isOnePackage }) => (isOnePackage ? quote(listing) : confirm(listing)));
 */
export function useWithDetails() {
  const { dispatch, getState } = useAppStore();
  const { handleError } = useApiErrorHandler();

  return async (run: (details: Details) => void) => {
    if (!getState().authState.userInfo) {
      const answer = await dispatch(fetchDealerDetails());
      if (fetchDealerDetails.rejected.match(answer)) return handleError(answer.error);
    }
    const { packageInfo, userInfo } = getState().authState;
    run({
      isOnePackage: Boolean(packageInfo.migrated_to_onepackage),
      auctionStatus: auctionProfileOf(userInfo?.info.accounts)?.status,
    });
  };
}
