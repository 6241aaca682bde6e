export { getBaseUrl, getDomainBaseUrl, getNextPageUrl } from './origins';
export * from './paths';
export * from './webPages';
export {
  POSTING_GUIDELINES,
  SUPPORT_TEAM,
  SELLVANE_CONSUMER_APPSTORE_LINK,
  SELLVANE_CONSUMER_PLAYSTORE_LINK,
} from './webPages';
