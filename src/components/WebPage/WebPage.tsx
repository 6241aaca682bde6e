import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { LoadFailure } from '#/components/LoadFailure';
import { Center } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { USER_AGENT } from '#/core/client/userAgent';
import { isWebviewAndroidSoftwareLayerEnabled } from '#/core/remoteConfig';
import type { WebPageProps } from './types';

/** What a page may load. Addresses that start other apps, or read the device's files, are none. */
const PAGES = /^(https?|about|blob|data):/i;

/** A page of the marketplace's site inside the app. Its links never leave the app. */
export function WebPage({
  ref,
  source,
  userAgent = USER_AGENT,
  isCached = true,
  script,
  mayOpen,
  onLoadStart,
  onLoadEnd,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);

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
      androidLayerType={isWebviewAndroidSoftwareLayerEnabled() === 'disabled' ? 'none' : 'software'}
      // Some Android versions crash when they draw an opaque web view during a transition.
      style={{ flex: 1, opacity: 0.99 }}
      startInLoadingState
      renderLoading={() => <Loader isPage />}
      renderError={() => (
        <Center position="absolute" top={0} bottom={0} left={0} right={0} bg="$white">
          <LoadFailure onRetry={() => view.current?.reload()} />
        </Center>
      )}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        PAGES.test(url) && (isTopFrame === false || (mayOpen?.(url) ?? true))
      }
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
    />
  );
}
