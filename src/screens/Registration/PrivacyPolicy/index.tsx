import { WebViewWrapper } from '#/components/WebPage';
import { isOnSite, PRIVACY_POLICY_URL } from '#/core/addresses';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';

/** The marketplace's privacy policy. Its pages for this app stay inside, all others open in the browser. */
export const PrivacyPolicy = () => (
  <WebViewWrapper sourceUrl={PRIVACY_POLICY_URL} onLoadwithRequest={staysInside} />
);

function staysInside(address: string) {
  if (isOnSite(address) && address.includes('sellvane_cars')) return true;
  void openOutside(address, ExceptionContexts.PRIVACY_POLICY_EXTERNAL_LINK);
  return false;
}
