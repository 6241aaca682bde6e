export { SiteContextProvider, useSite } from './SiteContextProvider';
export { backOfficeOf, GearloftSite, Site, SUPPORTED_ENVS } from './sites';
