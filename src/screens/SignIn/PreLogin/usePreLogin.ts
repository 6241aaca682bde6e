import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from '#/core/analytics';
import { blockerError, getUserDetails, isMotorsAgent } from '#/core/client';
import { isWeb } from '@sellvane/platform/device';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { registerUserToMoEngage } from '#/core/services/push';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import { getCurrentAccount } from '#/core/storage';
import {
  fetchDealerDetails,
  getUserAccounts,
  isStaffEmail,
  setAllEmpAccounts,
  setAuctionPermissions,
  setIsAutoAgent,
  setIsRentalAgent,
  setUserAccounts,
  useAuctionSignIn,
  useRefreshDetails,
  type UserAccountsInfo,
} from '#/features/session';
import { destinationOf } from './destination';

/** Sends the user on, once, when the screen is first shown. */
export function usePreLogin() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const signInToAuctions = useAuctionSignIn();
  const refreshDetails = useRefreshDetails();
  const { setTrackerUserId } = useAnalytics();
  const { handleError } = useApiErrorHandler({ replacesScreen: true });

  const routeByAccounts = async (accounts: UserAccountsInfo | undefined) => {
    const user = (await getUserDetails())?.user_data;
    // Without a readable token there is no user to send anywhere.
    if (!user?.user_id) throw blockerError();
    const userId = String(user.user_id);
    setTrackerUserId(userId).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_GENERIC));
    registerUserToMoEngage(userId, user.email ?? '');

    switch (destinationOf(accounts, isStaffEmail(user.email))) {
      case 'newAgreement':
        dispatch(setAuctionPermissions());
        await signInToAuctions();
        return routes.resetTo('SignNewAgreementScreen');
      case 'home':
        if (isWeb && !(await refreshDetails())) return;
        routes.resetTo('HomeNavigation');
        return dispatch(setIsAutoAgent(true));
      case 'auctions':
        dispatch(setAuctionPermissions());
        await signInToAuctions();
        return routes.resetTo('SelectAccountScreen', 'AuctionTabs');
      case 'hibernated':
        return routes.resetTo('HibernatedUserScreen');
      case 'accountSelection':
        return routes.resetTo('AccountSelection');
      case 'accountKind':
        return routes.resetTo('SelectAccountScreen');
    }
  };

  const showBlocker = () => handleError(blockerError());

  const route = async () => {
    const details = await dispatch(fetchDealerDetails());
    const accounts = fetchDealerDetails.fulfilled.match(details) ? details.payload.accounts : undefined;

    if (await isMotorsAgent()) return routeByAccounts(accounts);

    // With an agency chosen in an earlier run these are the agency's details. They say nothing about the employee.
    const isEmployee = Boolean((await getCurrentAccount()).agent_user_id);
    const failure = 'error' in details ? details.error : undefined;
    // While that agency sleeps, the employee may still choose another one.
    const mustChoose = isEmployee && kindOf(failure) === 'hibernated';
    if (failure && !mustChoose) return handleError(failure, showBlocker, true);
    if (accounts?.is_rental_agent && !isEmployee) {
      dispatch(setIsRentalAgent(true));
      return routes.resetTo('HomeNavigation');
    }

    const agencies = await dispatch(getUserAccounts());
    if (getUserAccounts.rejected.match(agencies)) {
      // Without the list nobody can tell an employee from a new dealer. Who sells cars already can do without it.
      const isDealer = !isEmployee && accounts?.is_active_auto_agent;
      if (!isDealer || endsSession(agencies.error)) return handleError(agencies.error, showBlocker, true);
    } else if (agencies.payload.payload.length > 0) {
      const { payload: accountList, total_size: totalAccounts } = agencies.payload;
      routes.resetTo({ screen: 'AccountSelection', params: { setAccountPref: mustChoose } });
      dispatch(setUserAccounts(accountList));
      return dispatch(setAllEmpAccounts({ accountList, totalAccounts }));
    }
    if (isEmployee) return showBlocker();
    await routeByAccounts(accounts);
  };

  const start = useEffectEvent(() => {
    route().catch((error: unknown) => {
      exceptionHandler(ExceptionContexts.GET_USER_DETAILS_AUCTION_FLOW, error);
      showBlocker();
    });
  });
  useEffect(() => start(), []);
}
