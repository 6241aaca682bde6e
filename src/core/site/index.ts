export { SiteContext, SiteContextProvider, useSite } from './SiteContextProvider';
export { backOfficeOf, GEARLOFT_SUPPORTED_ENVS, GearloftSite, Site, SUPPORTED_ENVS } from './sites';
