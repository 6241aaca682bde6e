import { createContext, type ReactNode, use, useState } from 'react';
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

export function SiteContextProvider({ children }: { children: ReactNode }) {
  const [siteExtension, setSite] = useState(openSite);
  const [qjSiteExtension, setQJSite] = useState<string>(() => backOfficeOf(siteExtension));
  return <SiteContext value={{ siteExtension, qjSiteExtension, setSite, setQJSite }}>{children}</SiteContext>;
}

/** The stored site, or production from now on. */
function openSite(): string {
  const stored = getSiteExtension();
  if (!stored) setSiteExtension(Site.Com);
  const extension = stored || Site.Com;
  setQJSiteExtension(backOfficeOf(extension));
  return extension;
}
