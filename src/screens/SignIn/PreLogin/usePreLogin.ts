import { isWeb } from '@sellvane/platform/device';
import { useEffect, useEffectEvent } from 'react';
import { setTrackerUserId } from '#/core/analytics';
import { blockerError, getUserDetails, isMotorsAgent } from '#/core/client';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { registerUserToMoEngage } from '#/core/services/push';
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
} from '#/features/session';
import { destinationOf, type KnownUser } from './destination';

/** Sends the user on, once, when the screen is first shown. */
export function usePreLogin() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const signInToAuctions = useAuctionSignIn();
  const refreshDetails = useRefreshDetails();
  const { handleError } = useApiErrorHandler({ replacesScreen: true });

  const showBlocker = () => handleError(blockerError());

  const route = async () => {
    const details = await dispatch(fetchDealerDetails());
    const user: KnownUser = {
      accounts: fetchDealerDetails.fulfilled.match(details) ? details.payload.accounts : undefined,
      failure: 'error' in details ? details.error : undefined,
      isEmployee: Boolean(getCurrentAccount().agent_user_id),
      isMotorsAgent: await isMotorsAgent(),
      isStaff: isStaffEmail((await getUserDetails())?.user_data?.email),
    };
    let destination = destinationOf(user);

    if (destination === 'agencies') {
      const agencies = await dispatch(getUserAccounts());
      destination = destinationOf({ ...user, hasNoAgency: true });
      if (getUserAccounts.rejected.match(agencies)) {
        // Without the list nobody can tell an employee from a new dealer. Who sells cars already, or bids, can do without it.
        const isKnown = ['home', 'auctions', 'newAgreement'].includes(destination);
        if (!isKnown || endsSession(agencies.error)) return handleError(agencies.error, showBlocker, true);
      } else if (agencies.payload.payload.length > 0) {
        const { payload: accountList, total_size: totalAccounts } = agencies.payload;
        routes.resetTo({ screen: 'AccountSelection', params: { setAccountPref: Boolean(user.failure) } });
        dispatch(setUserAccounts(accountList));
        return dispatch(setAllEmpAccounts({ accountList, totalAccounts }));
      }
    }

    switch (destination) {
      case 'failure':
        return handleError(user.failure, showBlocker, true);
      case 'blocker':
        return showBlocker();
      case 'rentalHome':
        dispatch(setIsRentalAgent(true));
        return routes.resetTo('HomeNavigation');
    }

    // Who acts for no agency is counted, and gets pushes, under their own id.
    const claims = (await getUserDetails())?.user_data;
    if (!claims?.user_id) throw blockerError();
    const userId = String(claims.user_id);
    setTrackerUserId(userId).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_GENERIC));
    registerUserToMoEngage(userId, claims.email ?? '');

    switch (destination) {
      case 'newAgreement':
        await openAuctionSession();
        return routes.resetTo('SignNewAgreementScreen');
      case 'home':
        if (isWeb && !(await refreshDetails())) return;
        routes.resetTo('HomeNavigation');
        return dispatch(setIsAutoAgent(true));
      case 'auctions':
        return (await openAuctionSession())
          ? routes.resetTo('SelectAccountScreen', 'AuctionTabs')
          : routes.resetTo('SelectAccountScreen');
      case 'hibernated':
        return routes.resetTo('HibernatedUserScreen');
      case 'accountSelection':
        return routes.resetTo('AccountSelection');
      case 'accountKind':
        return routes.resetTo('SelectAccountScreen');
    }
  };

  const openAuctionSession = () => {
    dispatch(setAuctionPermissions());
    return signInToAuctions();
  };

  const start = useEffectEvent(() => {
    route().catch((error: unknown) => {
      exceptionHandler(ExceptionContexts.GET_USER_DETAILS_AUCTION_FLOW, error);
      showBlocker();
    });
  });
  useEffect(() => start(), []);
}
