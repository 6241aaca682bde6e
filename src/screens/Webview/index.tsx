import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { WebPage, type WebPageHandle } from '#/components/WebPage';
import { useAppSelector } from '#/core/state/hooks';
import { useWebFlow } from '#/features/webFlow/useWebFlow';

/** A page of the marketplace in which the dealer does what the app has no screen for. Its opener fills `webviewState`. */
export function Webview() {
  const navigation = useNavigation();
  const { webviewUrl, pageTitle } = useAppSelector(state => state.webviewState);
  const page = useRef<WebPageHandle>(null);
  const pageEvents = useWebFlow(page);

  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: pageTitle });
    // The title is that of the flow's opening.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <WebPage ref={page} source={webviewUrl} title={pageTitle} {...pageEvents} />;
}
