import { showAlert } from '@sellvane/platform/showAlert';
import { useSetTenantInRedux } from 'auction-app-module';
import { backOfficeOf, useSite } from '#/core/site';
import { getQJSiteExtension, getSiteExtension, setQJSiteExtension, setSiteExtension } from '#/core/storage';

/** Points the app at another copy of the marketplace, and the auctions at the back office that goes with it. */
export function useEnvSwitch() {
  const { setSite, setQJSite } = useSite();
  const reloadTenant = useSetTenantInRedux();

  return (extension: string) => {
    const backOffice = backOfficeOf(extension);
    setSiteExtension(extension);
    setQJSiteExtension(backOffice);
    void reloadTenant();
    setSite?.(extension);
    setQJSite?.(backOffice);
    // What the store holds, not what was asked for: a failed write must show.
    void showAlert(
      `The app is now using the "${getSiteExtension()}" environment`,
      `and "${getQJSiteExtension()}" gearsloft environment.`,
    );
  };
}
