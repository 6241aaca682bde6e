import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from './types';

/** What a page may load. Addresses that start other apps, or read the device's files, are none. */
const PAGES = /^(https?|about|blob|data):/i;

/** A web page inside the app. Its links never leave the app. */
export function WebFrame({
  ref,
  source,
  userAgent,
  isCached = true,
  script,
  mayOpen,
  onLoadStart,
  onLoadEnd,
  loader,
  renderFailure,
  androidLayerType,
}: WebFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      redirect: address =>
        view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(address)}; true;`),
    }),
    [],
  );

  return (
    <WebView
      ref={view}
      source={{ uri: source }}
      userAgent={userAgent}
      cacheEnabled={isCached}
      injectedJavaScript={script}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      overScrollMode="never"
      androidLayerType={androidLayerType}
      // Some Android versions crash when they draw an opaque web view during a transition.
      style={{ flex: 1, opacity: 0.99 }}
      startInLoadingState
      renderLoading={() => loader}
      renderError={() => renderFailure(() => view.current?.reload())}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        // The owner is asked first: it may hand a mail address or a number to the system.
        (isTopFrame === false || (mayOpen?.(url) ?? true)) && PAGES.test(url)
      }
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
    />
  );
}
