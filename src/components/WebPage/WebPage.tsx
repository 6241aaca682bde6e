/*
 * Shows a web page in a screen without padding, with the app's own loader and failure view around
 * the platform's frame. The values set here are defaults: the page's props are spread last and
 * win, which is how WebViewWrapper brings its own user agent. On failure a white cover fills the
 * frame, and its retry calls the frame's reload.
 */
import type { WebPageProps } from '@sellvane/platform/webPage/types';
import { WebFrame } from '@sellvane/platform/webPage/WebFrame';
import { Center } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { Screen } from '#/components/Screen';
import { USER_AGENT } from '#/core/client/userAgent';
import { isWebviewAndroidSoftwareLayerEnabled } from '#/core/remoteConfig';

/** A page of the marketplace's site inside the app. */
export function WebPage(page: WebPageProps) {
  return (
    <Screen safeArea p="$0" bg="$white">
      <WebFrame
        userAgent={USER_AGENT}
        androidLayerType={isWebviewAndroidSoftwareLayerEnabled() === 'disabled' ? 'none' : 'software'}
        loader={<Loader isPage />}
        renderFailure={reload => (
          <Center position="absolute" top={0} bottom={0} left={0} right={0} bg="$white">
            <LoadFailure onRetry={reload} />
          </Center>
        )}
        {...page}
      />
    </Screen>
  );
}
