import { useRef, useState } from 'react';
import { Screen } from '#/components/Screen';
import { WebPage, type WebPageHandle } from '#/components/WebPage';
import { useHeader } from '#/core/routes';
import { useAppSelector } from '#/core/state/hooks';
import { useWebFlow } from '#/features/webFlow/useWebFlow';

/** A page of the marketplace in which the dealer does what the app has no screen for. Its opener fills `webviewState`. */
export function Webview() {
  const { webviewUrl, pageTitle, takesPictures } = useAppSelector(state => state.webviewState);
  // As it was when the page opened, whatever the store holds later.
  const [title] = useState(pageTitle);
  const page = useRef<WebPageHandle>(null);
  const { isOutOfCredits, ...pageEvents } = useWebFlow(page);

  useHeader({ title });

  if (isOutOfCredits) return <Screen />;
  return (
    <WebPage ref={page} source={webviewUrl} title={title} takesPictures={takesPictures} {...pageEvents} />
  );
}
