import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BACK_URL_1_PAYMENT_FLOW, PAYMENT_FLOW, SUCESSS_PAYMENT_FLOW } from '#/core/addresses';
import { EVENTS, trackEvent } from '#/core/analytics';
import { getSleeper, mayLackRight } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiMutation } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';
import { type DepositPackage, updateAuctionProfile } from '#/features/auctionAccount';
import { isDepositOnItsWay } from '#/features/auctionAccount/paidDeposits';
import { auctionProfileOf, fetchDealerDetails, useUserInfoAuctionProfile } from '#/features/session';
import { updateWebviewState } from '#/features/webFlow/webviewState';

/** Notes the chosen deposit and opens the marketplace's checkout for it. */
export function useDepositPayment(fromScreen: string | undefined) {
  const [chosen, setChosen] = useState<DepositPackage>();
  const status = useUserInfoAuctionProfile()?.status;
  const dispatch = useAppDispatch();
  const routes = useRoutes();

  // Whoever leaves the checkout before its last page may have paid all the same.
  const showPaid = useEffectEvent(() =>
    routes.resetTo({ screen: 'SetupAccountCompleteScreen', params: { fromScreen } }),
  );
  // At first the status may be from before the agreement was signed, which has led here.
  const [isStatusNew, setStatusNew] = useState(false);
  const [sleepersStatus, setSleepersStatus] = useState<string>();
  const [isOnItsWay, setOnItsWay] = useState(false);
  const isPaidInSight = useIsFocused() && (isOnItsWay || isPaid(isStatusNew ? status : sleepersStatus));
  useEffect(() => {
    if (isPaidInSight) showPaid();
  }, [isPaidInSight]);

  const readAuctionProfile = async () => {
    try {
      const { accounts } = await dispatch(fetchDealerDetails()).unwrap();
      setStatusNew(true);
      return auctionProfileOf(accounts);
    } catch (failure) {
      // Whose dealer account sleeps may still bid: the refusal brings the auction profile.
      const profile = auctionProfileOf(getSleeper(failure)?.auction);
      if (!profile) throw failure;
      setStatusNew(false);
      setSleepersStatus(profile.status);
      return profile;
    }
  };

  const openCheckout = async (deposit: DepositPackage) => {
    const { id: profileId, status: present } = (await readAuctionProfile()) ?? {};
    if (isPaid(present)) return;
    if (!profileId) throw new Error('The dealer has no auction profile');
    if (isDepositOnItsWay(profileId)) return setOnItsWay(true);
    const { data } = await updateAuctionProfile(profileId, deposit.product_id);
    if (!data.success || !routes.isInFront()) return;
    dispatch(
      updateWebviewState({
        webviewUrl: await PAYMENT_FLOW(profileId),
        lastBackUrl: [BACK_URL_1_PAYMENT_FLOW],
        checkOnLoadType: 'start',
        exitScreen: [{ screen: 'FuelYourAccountStep1Screen', params: { fromScreen } }],
        successScreen: [{ screen: 'SetupAccountCompleteScreen', params: { fromScreen } }],
        closingCondition: [SUCESSS_PAYMENT_FLOW],
        pageTitle: translate('fuel_your_account_screen.title'),
        isResetRouteAfterSuccess: true,
        depositOf: profileId,
      }),
    );
    routes.open('Webview');
  };

  const [pay, { isLoading }] = useApiMutation(
    (item: DepositPackage) => {
      setChosen(item);
      trackEvent('EVENT_NAME_AUCTION_PACKAGES', {
        pagetype: EVENTS.PAGE_TYPE_SETUP_ACCOUNT,
        pagegroup: EVENTS.PAGE_GROUP_AUCTION_ACCOUNT_SETUP,
        auction_package: item.product_title,
      });
      return openCheckout(item).catch(mayLackRight);
    },
    { onFailure: reportAs(ExceptionContexts.PAYMENT_FLOW_EXCEPTION) },
  );

  return { pay, chosen: isLoading ? chosen : undefined };
}

const isPaid = (status: string | undefined) =>
  status === AUCTION_ACCOUNT_STATUS.VERIFICATION_PENDING || status === AUCTION_ACCOUNT_STATUS.ACTIVE;
