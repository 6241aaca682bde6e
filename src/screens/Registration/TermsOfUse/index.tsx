import { WebViewWrapper } from '#/components/WebPage';
import { isOnSite, TERMS_OF_USE_URL } from '#/core/addresses';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';

/** The marketplace's terms. What they link to elsewhere opens in the browser. */
export const TermsOfUseScreen = () => (
  <WebViewWrapper sourceUrl={TERMS_OF_USE_URL} onLoadwithRequest={staysInside} />
);

function staysInside(address: string) {
  if (isOnSite(address)) return true;
  void openOutside(address, ExceptionContexts.REDIRECT_TO_LINK_EXCEPTION);
  return false;
}
