import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { WebView } from 'react-native-webview';
import { isAndroid } from '../device';
import { phoneSystem } from '../phoneSystem';
import { requestCameraPermissionsAsync } from '../pickers/camera';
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
  takesPictures,
  mayOpen,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  loader,
  renderFailure,
  androidLayerType,
}: WebFrameProps) {
  const view = useRef<WebView>(null);
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const [isKeyboardInTheWay] = useState(() => isAndroid && !phoneSystem().doWebViewsAvoidKeyboard());
  // The system ends the process of a page when memory is short. It leaves a white view, which Android can't use again.
  const [isGone, setGone] = useState(false);
  const handleEnd = () => setGone(true);
  // An iPhone's view keeps the page before a missing one, and would load that again. So the missing one gets a new view.
  const [missingPage, setMissingPage] = useState<string>();
  const handleFailure = () => {
    const address = onLoadFailed?.();
    if (!address) return;
    setMissingPage(address);
    setGone(true);
  };

  useEffect(() => {
    // iOS asks by itself. On Android a file field leaves out the camera until the app may use it.
    if (takesPictures && isAndroid) void requestCameraPermissionsAsync();
  }, [takesPictures]);

  useImperativeHandle(
    ref,
    () => ({
      // A page that is gone has no history either: it begins anew.
      goBack: () => (view.current ? view.current.goBack() : setGone(false)),
      redirect: address =>
        view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(address)}; true;`),
    }),
    [],
  );

  return (
    <KeyboardAvoidingView
      style={{ flex: 1 }}
      behavior="padding"
      enabled={isKeyboardInTheWay}
      // The page's place is measured from the header, the keyboard's from the top of the window.
      keyboardVerticalOffset={headerHeight}
    >
      {isGone ? (
        renderFailure(() => setGone(false))
      ) : (
        <WebView
          ref={view}
          source={{ uri: missingPage ?? source }}
          userAgent={userAgent}
          cacheEnabled={isCached}
          injectedJavaScript={script}
          originWhitelist={['*']}
          setSupportMultipleWindows={false}
          overScrollMode="never"
          // As in Safari. Left out it is 0 on iPhones, and the page stops with the finger; "normal" would end the app on Android.
          decelerationRate={0.998}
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
          // Its "onLoadEnd" is told of failures, too.
          onLoad={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
          onError={handleFailure}
          onContentProcessDidTerminate={handleEnd}
          onRenderProcessGone={handleEnd}
        />
      )}
    </KeyboardAvoidingView>
  );
}
