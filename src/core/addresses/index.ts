export { getBaseUrl, getDomainBaseUrl, pathOf } from './origins';
export * from './paths';
export * from './webPages';
