export { SiteContext, SiteContextProvider, useSite } from './SiteContextProvider';
export { GEARLOFT_SUPPORTED_ENVS, GearloftSite, Site, SUPPORTED_ENVS } from './sites';
