import { useEffect, useRef, type RefObject } from 'react';
import { BackHandler } from 'react-native';
import type { WebPageHandle } from '#/components/WebPage';
import { useRoutes } from '#/core/routes';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { useBottomToast } from '#/core/state/useBottomToast';
import { useFormatMessage } from '#/core/texts';
import { outcomeOf } from './outcomeOf';
import { setLoadWebView, updateWebviewState } from './webviewState';

/** Follows the pages of a flow by their addresses, and leaves when one of them says that it has ended. */
export function useWebFlow(page: RefObject<WebPageHandle | null>) {
  const flow = useAppSelector(state => state.webviewState);
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const showToast = useBottomToast();
  const formatMessage = useFormatMessage();
  const lastAddress = useRef('');
  const hasEnded = useRef(false);

  const close = (isSuccess: boolean) => {
    hasEnded.current = true;
    dispatch(setLoadWebView(false));
    if (!isSuccess && flow.exitScreen.length > 0) {
      flow.exitScreen.forEach(({ screen, params }) => routes.answerOpener(screen, params));
    } else if (flow.isResetRouteAfterSuccess) {
      routes.resetTo(...flow.successScreen);
    } else {
      flow.successScreen.forEach(({ screen, params }) => routes.answerOpener(screen, params));
    }
  };

  const examine = (address: string) => {
    // A redirect at the end would end the flow a second time.
    if (hasEnded.current) return;
    const outcome = outcomeOf(address, flow);
    if (outcome === 'success') close(true);
    if (outcome === 'paymentFailed') {
      hasEnded.current = true;
      showToast('error', formatMessage('fuel_your_account_screen.payment_failed'));
      routes.goBack();
    }
  };

  const handleBackPress = () => {
    if (!flow.loadWebView) return false;
    const isFirstPage = flow.lastBackUrl.some(fragment => lastAddress.current.includes(fragment));
    if (!lastAddress.current || isFirstPage) close(false);
    else page.current?.goBack();
    return true;
  };

  useEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', handleBackPress);
    return () => press.remove();
  });

  const { webviewUrl } = flow;
  useEffect(
    () => () => {
      // The address opens the session. It must not outlive the screen, unless another flow has begun.
      if (store.getState().webviewState.webviewUrl === webviewUrl) dispatch(updateWebviewState({}));
    },
    [store, dispatch, webviewUrl],
  );

  return {
    onLoadStart: (address: string) => {
      lastAddress.current = address;
      if (flow.checkOnLoadType !== 'end') examine(address);
    },
    onLoadEnd: (address: string) => {
      if (flow.checkOnLoadType !== 'start') examine(address);
    },
  };
}
