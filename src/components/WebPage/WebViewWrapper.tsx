import { isIOS } from '@sellvane/platform/device';
import { USER_AGENT } from '#/core/client/userAgent';
import { pageScript } from './pageScript';
import { WebPage } from './WebPage';

export const webViewUserAgent = isIOS ? `${USER_AGENT} iPhone` : USER_AGENT;

interface WebViewWrapperProps {
  sourceUrl: string;
  /** Whether a page may go on to this address. */
  onLoadwithRequest?: (address: string) => boolean;
}

/** One of the site's pages of text, without the site around it. */
export function WebViewWrapper({ sourceUrl, onLoadwithRequest }: WebViewWrapperProps) {
  return (
    <WebPage
      source={sourceUrl}
      userAgent={webViewUserAgent}
      isCached={false}
      script={pageScript}
      mayOpen={onLoadwithRequest}
    />
  );
}
