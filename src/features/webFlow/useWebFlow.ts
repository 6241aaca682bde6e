import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { isIOS } from '@sellvane/platform/device';
import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import type { WebPageHandle } from '#/components/WebPage';
import { PAA_ADD_LISTING } from '#/core/addresses';
import { useRoutes } from '#/core/routes';
import { cancelButton, confirmButton, useActionDialog } from '#/core/state/dialogState';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { noteDeposit } from '#/features/auctionAccount/paidDeposits';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { setIsRefreshDetails, setIsRefreshListingPage } from '#/features/listings';
import { useOutOfCreditsPopup } from '#/features/products/OutOfCreditsPopup';
import { lookAgain } from '#/features/products/showChange';
import { fetchDealerDetails } from '#/features/session';
import { type Outcome, outcomeOf } from './outcomeOf';
import { updateWebviewState } from './webviewState';

/** The screen waits so long under the out-of-credits popup before it goes. */
const POPUP_DELAY = 500;
/** A deposit waits so long for its last page. */
const LAST_PAGE_LIMIT = 15_000;

/** Follows the pages of a flow by their addresses, and leaves when one of them says that it has ended. */
export function useWebFlow(page: RefObject<WebPageHandle | null>) {
  const store = useAppStore();
  // Taken over for good: another flow may be opened above this one.
  const [flow] = useState(() => store.getState().webviewState);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const routes = useRoutes();
  const dialog = useActionDialog();
  const showToast = useShowToast();
  const showOutOfCredits = useOutOfCreditsPopup();
  const lastAddress = useRef('');
  /** What a page has said last about how the flow goes on. */
  const outcome = useRef<Outcome>(undefined);
  const isPageThere = useRef(false);
  const [isLastLoading, setLastLoading] = useState(false);
  const hasEnded = useRef(false);
  const isAsking = useRef(false);
  const [isOutOfCredits, setOutOfCredits] = useState(false);

  const exit = () => {
    hasEnded.current = true;
    if (flow.exitScreen.length > 0) routes.returnTo(...flow.exitScreen);
    else routes.goBack();
  };

  const endings: Record<Exclude<Outcome, 'categoryPicker'>, () => void> = {
    success: () => (flow.isResetRouteAfterSuccess ? routes.resetTo : routes.returnTo)(...flow.successScreen),
    outOfCredits: () => {
      setOutOfCredits(true);
      showOutOfCredits();
    },
    overCap: () => {
      showToast('error', 'paa.out_of_capped', 'bottom');
      routes.goBack();
    },
    paymentFailed: () => {
      showToast('error', 'fuel_your_account_screen.payment_failed', 'bottom');
      routes.goBack();
    },
    edited: () => {
      showToast('success', 'changes_updated');
      routes.goBack();
    },
  };

  const examine = (address: string) => {
    const told = outcomeOf(address, flow);
    // A redirect at the end would end the flow a second time.
    if (!told || hasEnded.current) return;
    outcome.current = told;
    if (flow.depositOf) noteDeposit(flow.depositOf, told === 'success');
  };

  /** Does as the page has said, as soon as that is possible. */
  const follow = () => {
    const told = outcome.current;
    // An end that comes under another screen waits for the return.
    if (!told || hasEnded.current || !routes.isInFront()) return;
    if (told === 'categoryPicker') {
      outcome.current = undefined;
      page.current?.redirect(new URL(flow.webviewUrl).origin + PAA_ADD_LISTING());
    } else if (isPageThere.current) {
      hasEnded.current = true;
      // A form that was sent just before the dealer was asked has settled the question.
      if (isAsking.current) dialog.close();
      endings[told]();
    }
  };

  const askToQuit = (leave: () => void) => {
    isAsking.current = true;
    dialog.show(translate('webview_lost_progress'), translate('webview_are_you_sure_progress'), [
      cancelButton(
        dialog.closeThen(() => (isAsking.current = false)),
        'dialog-close-webview-btn',
      ),
      confirmButton(
        dialog.closeThen(() => hasEnded.current || leave()),
        'dialog-confim-webview-btn',
      ),
    ]);
  };

  usePreventRemove(flow.isPreventBack, ({ data }) => {
    // Goes on with what was held: a step back, or a tapped notification. It does not come here again.
    const leave = () => navigation.dispatch(data.action);
    if (hasEnded.current) leave();
    else askToQuit(leave);
  });

  const handleBackPress = () => {
    if (hasEnded.current || !routes.isInFront()) return false;
    const isFirstPage = flow.lastBackUrl.some(fragment => lastAddress.current.includes(fragment));
    if (flow.isPreventBack) askToQuit(exit);
    else if (!lastAddress.current || isFirstPage) exit();
    else page.current?.goBack();
    return true;
  };

  useEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', handleBackPress);
    return () => press.remove();
  });

  const followAtReturn = useEffectEvent(follow);
  const returns = useReturns();
  useEffect(() => followAtReturn(), [returns]);

  const endWithoutPage = useEffectEvent(() => {
    isPageThere.current = true;
    follow();
  });
  useEffect(() => {
    if (!isLastLoading) return;
    const timer = setTimeout(() => endWithoutPage(), LAST_PAGE_LIMIT);
    return () => clearTimeout(timer);
  }, [isLastLoading]);

  const goBack = useEffectEvent(routes.goBack);
  useEffect(() => {
    if (!isOutOfCredits) return;
    const timer = setTimeout(goBack, POPUP_DELAY);
    return () => clearTimeout(timer);
  }, [isOutOfCredits]);

  const { webviewUrl, isPreventBack: isAd, isDetailPage } = flow;
  useEffect(
    () => () => {
      // The address opens the session. It must not outlive the screen, unless another flow has begun.
      if (store.getState().webviewState.webviewUrl === webviewUrl) dispatch(updateWebviewState({}));
      // However the dealer left: an ad may be placed, or a deposit paid, without a page that has said so.
      const look = () => {
        void dispatch(fetchDealerDetails());
        if (isAd) dispatch(setIsRefreshListingPage(true));
      };
      look();
      lookAgain(look);
      if (!isDetailPage) return;
      dispatch(setIsRefreshDetails(true));
      dispatch(refreshCreditConsumption(true));
    },
    [store, dispatch, webviewUrl, isAd, isDetailPage],
  );

  return {
    flow,
    isOutOfCredits,
    onLoadStart: (address: string) => {
      lastAddress.current = address;
      // An iPhone tells of a page before it asks for it, and a deposit's last one may be what books it: it must not be cut off.
      isPageThere.current = !isIOS || !flow.depositOf;
      if (flow.checkOnLoadType !== 'end') examine(address);
      setLastLoading(!isPageThere.current && outcome.current !== undefined);
      follow();
    },
    onLoadEnd: (address: string) => {
      isPageThere.current = true;
      if (flow.checkOnLoadType !== 'start') examine(address);
      follow();
    },
    onLoadFailed: () => {
      setLastLoading(false);
      return outcome.current && lastAddress.current;
    },
  };
}
