import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAnalytics } from '#/core/analytics';
import { ERRORS, getUserDetails, isMotorsAgent } from '#/core/client';
import { isWeb } from '#/core/device';
import { queryClient } from '#/core/queryClient';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { registerUserToMoEngage } from '#/core/services/push';
import { useApiErrorHandler } from '#/core/session';
import { useAppDispatch } from '#/core/state/hooks';
import { getAccountSelectionId } from '#/core/storage';
import {
  fetchAccounts,
  fetchDealerDetails,
  setAllEmpAccounts,
  setIsAutoAgent,
  setIsRentalAgent,
  useAssociatedAccounts,
  useCurrentSelectedAccount,
  useIsRentalAgentType,
  useUserAccounts,
  useUserInfo,
} from '#/features/session';
import { useSwitchAccount } from './useSwitchAccount';

export const INITIAL_ACCOUNT = 'INITIAL_ACCOUNT';
export const SEARCH_ACCOUNT_LIST = 'SEARCH_ACCOUNT_LIST';

/** Why there is nothing to choose from: the user works for no agency, or a search found none. */
export type EmptyList = '' | typeof INITIAL_ACCOUNT | typeof SEARCH_ACCOUNT_LIST;

export const NONE = -1;

type Params = { setAccountPref?: boolean } | undefined;

/** Decides whether there is anything to choose, and holds the choice. */
export function useAccountSelection() {
  const isChange = Boolean(useRoute<RouteProp<{ AccountSelection: Params }>>().params?.setAccountPref);
  const [selectedId, setSelectedId] = useState(NONE);
  const [emptyList, setEmptyList] = useState<EmptyList>('');
  const [isListShown, setListShown] = useState(false);

  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const switchAccount = useSwitchAccount();
  const { setTrackerUserId } = useAnalytics();
  const { handleError } = useApiErrorHandler();
  const current = useCurrentSelectedAccount();
  const known = useUserAccounts();
  const listed = useAssociatedAccounts();
  const dealer = useUserInfo()?.info.accounts;
  // Whoever works for a rental agency may still change to another one.
  const isRentalAgent = useIsRentalAgentType() && known.length === 0;

  const marked = listed.find(account => account.agent_user_id === selectedId);
  const selectAccountHandler = async (account = marked) => {
    if (!account) return;
    await switchAccount(account).catch((error: unknown) =>
      exceptionHandler(ExceptionContexts.ACCOUNT_SELECTION_HANDLER_EXCEPTION, error),
    );
  };

  const showBlocker = () => handleError(new Error(ERRORS.BLOCKER));

  const goHomeAsDealer = () => {
    dispatch(setIsAutoAgent(true));
    routes.resetTo('HomeNavigation');
  };

  const loadFirstPage = async () => {
    const { payload: accountList, total_size: totalAccounts } = await fetchAccounts();
    dispatch(setAllEmpAccounts({ accountList, totalAccounts }));
    return accountList;
  };

  const start = async () => {
    if (isRentalAgent) {
      dispatch(setIsRentalAgent(true));
      routes.resetTo('HomeNavigation');
      return;
    }
    const user = (await getUserDetails())?.user_data;
    if (await isMotorsAgent()) {
      if (isWeb) {
        await dispatch(fetchDealerDetails()).unwrap().catch(handleError);
      } else if (user?.user_id) {
        registerUserToMoEngage(`${user.user_id}`, user.email ?? '');
        setTrackerUserId(`${user.user_id}`).catch((error: unknown) =>
          exceptionHandler(ExceptionContexts.GET_USER_DETAILS_GENERIC, error),
        );
      }
      goHomeAsDealer();
      return;
    }

    const remembered = Number(user?.user_id && getAccountSelectionId(`${user.user_id}`)) || NONE;
    if (isChange) {
      setSelectedId(remembered);
      setListShown(true);
      return;
    }
    if (current.agent_user_id) {
      await dispatch(fetchDealerDetails()).unwrap().catch(handleError);
      routes.resetTo('HomeNavigation');
      return;
    }

    const accounts = known.length > 0 ? known : await loadFirstPage();
    const choice = accounts.find(account => account.agent_user_id === remembered);
    if (choice) return selectAccountHandler(choice);
    if (accounts.length === 0) {
      // A dealer in its own right comes here after an approval or a new agreement.
      if (dealer?.is_active_auto_agent) return goHomeAsDealer();
      setEmptyList(INITIAL_ACCOUNT);
    }
    if (accounts.length === 1 && remembered === NONE) setSelectedId(accounts[0]!.agent_user_id);
    setListShown(true);
  };

  useEffect(() => {
    start().catch((error: unknown) => {
      exceptionHandler(ExceptionContexts.INITIALIZE_ACCOUNT_SELECTION_EXCEPTION, error);
      handleError(error, showBlocker);
    });
    // The start is over once the user can choose; only the news that nothing is to be chosen comes later.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isRentalAgent]);

  return {
    isListShown,
    isChange,
    /** Nothing to go on with while the marked account is not among those loaded. */
    isNextDisabled: !marked,
    onNext: () => {
      queryClient.clear();
      void selectAccountHandler();
    },
    emptyList,
    setEmptyList,
    selectedId,
    setSelectedId,
  };
}
