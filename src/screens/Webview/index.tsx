import { useQuestionGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useRef } from 'react';
import { Screen } from '#/components/Screen';
import { WebPage, type WebPageHandle } from '#/components/WebPage';
import { useHeader } from '#/core/routes';
import { useWebFlow } from '#/features/webFlow/useWebFlow';

/** A page of the marketplace in which the dealer does what the app has no screen for. Its opener fills `webviewState`. */
export function Webview() {
  const page = useRef<WebPageHandle>(null);
  const { flow, isOutOfCredits, ...pageEvents } = useWebFlow(page);
  const { webviewUrl, pageTitle, takesPictures } = flow;
  useHeader({ title: pageTitle });
  // It may be a checkout, whose "Pay" no second tap must press.
  useQuestionGuard();

  if (isOutOfCredits) return <Screen />;
  return (
    <WebPage ref={page} source={webviewUrl} title={pageTitle} takesPictures={takesPictures} {...pageEvents} />
  );
}
