import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { getSiteExtension, setQJSiteExtension, setSiteExtension } from '#/core/storage';
import { backOfficeOf, Site } from './sites';

interface SiteContextValue {
  /** The site of the marketplace that the app talks to, such as ".com". */
  siteExtension: string;
  /** The environment of the auctions' back office. */
  qjSiteExtension?: string;
  /** These change the values at once but store nothing. */
  setSite?: (extension: string) => void;
  setQJSite?: (environment: string) => void;
}

export const SiteContext = createContext<SiteContextValue>({ siteExtension: Site.Com });

export const useSite = () => use(SiteContext);

/** Shows its children once it is known which site the app talks to. */
export function SiteContextProvider({ children }: { children: ReactNode }) {
  const [siteExtension, setSite] = useState('');
  const [qjSiteExtension, setQJSite] = useState<string>();

  useLayoutEffect(() => {
    void openSite().then(extension => {
      setQJSite(backOfficeOf(extension));
      setSite(extension);
    });
  }, []);

  if (!siteExtension) return null;
  return <SiteContext value={{ siteExtension, qjSiteExtension, setSite, setQJSite }}>{children}</SiteContext>;
}

/** The stored site, or production from now on. A store that fails must not keep the app from starting. */
async function openSite() {
  const { SET_SITE_EXTENSION_EXCEPTION, SET_QJ_SITE_EXTENSION_EXCEPTION } = ExceptionContexts;

  const stored = await getSiteExtension().catch(reportAs(SET_SITE_EXTENSION_EXCEPTION));
  const extension = stored || Site.Com;
  if (!stored) await setSiteExtension(extension).catch(reportAs(SET_SITE_EXTENSION_EXCEPTION));
  await setQJSiteExtension(backOfficeOf(extension)).catch(reportAs(SET_QJ_SITE_EXTENSION_EXCEPTION));
  return extension;
}
