/*
 * Works out at the start whom the user acts for, and shows the list only if that is left open.
 * Rental agents, motors agents and users with a current or remembered account are sent on without
 * it. Otherwise the accounts come from the store or from a first page, and the user's choice is
 * held here until "Next" switches to it. The order of the checks in the start decides which case
 * wins.
 */
import { isWeb } from '@sellvane/platform/device';
import { useEffect, useEffectEvent, useState } from 'react';
import { setTrackerUserId } from '#/core/analytics';
import { blockerError, getUserDetails, isMotorsAgent } from '#/core/client';
import { queryClient } from '#/core/queryClient';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { useParams, useRoutes } from '#/core/routes';
import { registerUserToMoEngage } from '#/core/services/push';
import { useAppDispatch } from '#/core/state/hooks';
import { getAccountSelectionId } from '#/core/storage';
import {
  fetchAccounts,
  setAllEmpAccounts,
  setIsAutoAgent,
  setIsRentalAgent,
  useAssociatedAccounts,
  useCurrentSelectedAccount,
  useIsRentalAgentType,
  useRefreshDetails,
  useTotalAccountCount,
  useUserAccounts,
  useUserInfo,
} from '#/features/session';
import { type EmptyList, INITIAL_ACCOUNT } from './emptyList';
import { useSwitchAccount } from './useSwitchAccount';

/**
 * Stands for no choice, both for the marked id and for a remembered one.
 */
export const NONE = -1;

/** Decides whether there is anything to choose, and holds the choice. */
export function useAccountSelection() {
  const mustChoose = useParams<'AccountSelection'>()?.setAccountPref;
  const [selectedId, setSelectedId] = useState(NONE);
  const [emptyList, setEmptyList] = useState<EmptyList>('');
  const [isListShown, setListShown] = useState(false);

  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const switchAccount = useSwitchAccount();
  const refreshDetails = useRefreshDetails();
  const { handleError } = useApiErrorHandler({ replacesScreen: true });
  const current = useCurrentSelectedAccount();
  const known = useUserAccounts();
  const listed = useAssociatedAccounts();
  const dealer = useUserInfo()?.info.accounts;
  const worksForAgencies = useTotalAccountCount() > 0;
  // Whoever works for a rental agency may still change to another one.
  const isRentalAgent = useIsRentalAgentType() && !worksForAgencies;

  const marked = listed.find(account => account.agent_user_id === selectedId);
  // Failures are reported here, so callers need not handle a rejection themselves.
  const selectAccountHandler = (...choice: Parameters<typeof switchAccount>) =>
    switchAccount(...choice).catch(reportAs(ExceptionContexts.ACCOUNT_SELECTION_HANDLER_EXCEPTION));

  const goHome = () => routes.resetTo('HomeNavigation');

  const goHomeAsDealer = () => {
    dispatch(setIsAutoAgent(true));
    goHome();
  };

  // On the web home opens only if the details could be refreshed. Elsewhere the user is first
  // registered for push messages and analytics, and home does not wait for the tracker.
  const goHomeAsStaff = async () => {
    if (isWeb) {
      if (await refreshDetails()) goHomeAsDealer();
      return;
    }
    const { user_id, email = '' } = (await getUserDetails())?.user_data ?? {};
    registerUserToMoEngage(`${user_id}`, email);
    setTrackerUserId(`${user_id}`).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_GENERIC));
    goHomeAsDealer();
  };

  const loadFirstPage = async () => {
    const { payload: accountList, total_size: totalAccounts } = await fetchAccounts();
    dispatch(setAllEmpAccounts({ accountList, totalAccounts }));
    return accountList;
  };

  // The list is shown even when the id is NONE; then no row is marked and "Next" stays disabled.
  const letUserChoose = (id: number) => {
    setSelectedId(id);
    setListShown(true);
  };

  const start = async () => {
    if (isRentalAgent) {
      dispatch(setIsRentalAgent(true));
      return goHome();
    }
    if (await isMotorsAgent()) return goHomeAsStaff();

    const userId = (await getUserDetails())?.user_data?.user_id;
    // The stored id is text: "42" becomes 42. A missing user id or nothing stored gives NaN or 0,
    // and both fall back to NONE.
    const remembered = Number(userId && getAccountSelectionId(`${userId}`)) || NONE;
    // This comes before the shortcuts below, which would send a user who wants to change accounts
    // straight home. No page is fetched on this path; the list draws what the store already holds.
    if (mustChoose) return letUserChoose(remembered);
    if (current.agent_user_id) {
      if (await refreshDetails()) goHome();
      return;
    }

    // Accounts already known save a request. A fetched page also goes into the store, where the
    // list and the marked account are read from.
    const accounts = known.length > 0 ? known : await loadFirstPage();
    const choice = accounts.find(account => account.agent_user_id === remembered);
    if (choice) return selectAccountHandler(choice);
    if (accounts.length === 0) {
      // A dealer in its own right comes here after an approval or a new agreement.
      if (dealer?.is_active_auto_agent) return goHomeAsDealer();
      setEmptyList(INITIAL_ACCOUNT);
    }
    // A single account is marked in advance if nothing was remembered. If another one was
    // remembered but is not among the accounts, nothing is marked and the user has to press the
    // row.
    const isOnlyOne = accounts.length === 1 && remembered === NONE;
    letUserChoose(isOnlyOne ? accounts[0]!.agent_user_id : NONE);
  };

  // As an effect event this sees the latest values without being a dependency, so the start runs
  // again only when isRentalAgent changes.
  const open = useEffectEvent(() => {
    start().catch((error: unknown) => {
      exceptionHandler(ExceptionContexts.INITIALIZE_ACCOUNT_SELECTION_EXCEPTION, error);
      handleError(error, () => handleError(blockerError()));
    });
  });
  // The start is over once the user can choose; only the news that nothing is to be chosen comes later.
  useEffect(() => open(), [isRentalAgent]);

  return {
    isListShown,
    /** Nothing to go on with while the marked account is not among those loaded. */
    isNextDisabled: !marked,
    onNext: () => {
      if (!marked) return;
      // Cached answers belong to the account acted for so far, and go before the switch so that
      // none is shown for the next one.
      queryClient.clear();
      // The list may have been loaded days ago.
      void selectAccountHandler(marked, { hasOldRights: true });
    },
    emptyList,
    setEmptyList,
    selectedId,
    setSelectedId,
  };
}
