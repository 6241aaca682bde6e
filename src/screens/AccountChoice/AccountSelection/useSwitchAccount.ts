import { isWeb } from '@sellvane/platform/device';
import { lineIsBackOrAfter } from '@sellvane/platform/requests/lineIsBackOrAfter';
import { isUnanswered, kindOf, reasonOf } from '@sellvane/platform/requests/RequestError';
import { setTrackerUserId } from '#/core/analytics';
import { getUserDetails } from '#/core/client';
import { queryClient } from '#/core/queryClient';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { deregisterUserToMoEngage } from '#/core/services/push';
import { useAppStore } from '#/core/state/hooks';
import { accountSwitched } from '#/core/state/session';
import { useShowToast } from '#/core/state/toastState';
import { type AgentAccount, getAgentType, removeQueryCache, setAccountSelectionId } from '#/core/storage';
import {
  fetchDealerDetails,
  rightsOf,
  setCurrentAccountAsync,
  useAuctionSignIn,
  useRefreshRights,
} from '#/features/session';

interface Options {
  /** What the agency lets its employee do may have changed since the account was listed. */
  hasOldRights?: boolean;
}

/** The type of agency that home was drawn for. Those that sell and those that rent out have addresses of their own. */
let typeAtHome: ReturnType<typeof getAgentType>;

/** Makes an agency account the one that the whole app acts for, and starts over at home. */
export function useSwitchAccount() {
  const { dispatch, getState } = useAppStore();
  const routes = useRoutes();
  const signInToAuctions = useAuctionSignIn();
  const refreshRights = useRefreshRights();
  const { handleError } = useApiErrorHandler({ replacesScreen: true });
  const showToast = useShowToast();

  const startOver = () => {
    removeQueryCache();
    dispatch(accountSwitched());
  };

  // The screen has made way for home by now, so it cannot show the crash screen in its own place. There is no way back
  // from it, into an app that does not know its user.
  const offerRestart = () => {
    showToast('error', 'generic_error');
    routes.resetTo('ErrorScreen');
  };

  /** Home needs the dealer's details, and starts over if the former agency was of another type. False without an answer. */
  const loadDetails = async () => {
    try {
      await dispatch(fetchDealerDetails()).unwrap();
    } catch (failure) {
      if (isUnanswered(reasonOf(failure))) return false;
      if (kindOf(failure) === 'blocker') offerRestart();
      else handleError(failure, offerRestart);
      return true;
    }
    if (typeAtHome !== getAgentType()) {
      // An agency that was chosen twice is asked about twice, but starts home over only once.
      typeAtHome = getAgentType();
      queryClient.clear();
      startOver();
      routes.resetTo('HomeNavigation');
    } else {
      // Home may have missed more than the details.
      void queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });
    }
    return true;
  };

  return async (account: AgentAccount, { hasOldRights = false }: Options = {}) => {
    typeAtHome = getAgentType();
    /** Again after pauses that grow, then whenever the line is back. Home can be used meanwhile. */
    const untilDone = async (load: () => Promise<boolean>) => {
      const pauses = [5_000, 15_000, 40_000];
      const isStillChosen = () => getState().authState.currentAccount.agent_user_id === account.agent_user_id;
      while (isStillChosen() && !(await load())) await lineIsBackOrAfter(pauses.shift());
    };

    startOver();
    // Before anything is asked for: requests and the auctions' sign-in go by the stored account.
    dispatch(setCurrentAccountAsync(account));
    void untilDone(loadDetails);
    if (hasOldRights) void untilDone(refreshRights);
    routes.resetTo('HomeNavigation');
    // This ends the former agency's auction session. Home's banner does so too, but not every agency has one.
    void signInToAuctions({ isAhead: true });

    if (!isWeb) {
      // Push handling, which follows the new rights, leaves alone somebody without any, who would go on getting the former
      // agency's notifications. The agency itself is never named there: its record and the employee's would become one.
      if (rightsOf(account).length === 0) deregisterUserToMoEngage();
      const id = String(account.agent_user_id);
      setTrackerUserId(id).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_GENERIC));
    }
    await rememberChoice(account);
  };
}

/** The next start of the app goes on with this account. */
async function rememberChoice({ agent_user_id }: AgentAccount) {
  const userId = (await getUserDetails())?.user_data?.user_id;
  if (userId) setAccountSelectionId(`${userId}`, `${agent_user_id}`);
}
