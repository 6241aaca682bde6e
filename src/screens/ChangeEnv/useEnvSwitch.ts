import { showAlert } from '@sellvane/platform/showAlert';
import { useSetTenantInRedux } from 'auction-app-module';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { backOfficeOf, useSite } from '#/core/site';
import { getQJSiteExtension, getSiteExtension, setQJSiteExtension, setSiteExtension } from '#/core/storage';

/** Points the app at another copy of the marketplace, and the auctions at the back office that goes with it. */
export function useEnvSwitch() {
  const { setSite, setQJSite } = useSite();
  const reloadTenant = useSetTenantInRedux();

  return async (extension: string) => {
    const backOffice = backOfficeOf(extension);
    await setSiteExtension(extension).catch(reportAs(ExceptionContexts.SET_SITE_EXTENSION_EXCEPTION));
    await setQJSiteExtension(backOffice).catch(reportAs(ExceptionContexts.SET_QJ_SITE_EXTENSION_EXCEPTION));
    void reloadTenant();
    setSite?.(extension);
    setQJSite?.(backOffice);
    // What the store holds, not what was asked for: a failed write must show.
    const [site, office] = await Promise.all([getSiteExtension(), getQJSiteExtension()]);
    void showAlert(
      `The app is now using the "${site}" environment`,
      `and "${office}" gearsloft environment.`,
    );
  };
}
