export { getBaseUrl, getDomainBaseUrl, getNextPageUrl } from './origins';
export * from './paths';
export * from './webPages';
