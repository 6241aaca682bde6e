/** The marketplace's sites by the last label of their host name. All but the first are test copies. */
export const Site = {
  Com: '.com',
  Space: '.space',
  Bid: '.bid',
  Cc: '.cc',
  Pro: '.pro',
  Red: '.red',
  Tech: '.tech',
  Pw: '.pw',
  Qa: '.qa',
  Me: '.me',
  Nl: '.nl',
  Sa: '.sa',
} as const;

/** The order in which the environment switch lists them. */
export const SUPPORTED_ENVS = [
  Site.Com,
  Site.Space,
  Site.Red,
  Site.Bid,
  Site.Cc,
  Site.Me,
  Site.Nl,
  Site.Pro,
  Site.Pw,
  Site.Qa,
  Site.Sa,
  Site.Tech,
];

/** The environments of the auctions' back office. */
export const GearloftSite = { Staging: '.staging', Production: '.com' } as const;
/** @public */
export const GEARLOFT_SUPPORTED_ENVS = [GearloftSite.Staging, GearloftSite.Production];

/** Production goes with production, every test copy with staging. */
export const backOfficeOf = (siteExtension: string) =>
  siteExtension === Site.Com ? GearloftSite.Production : GearloftSite.Staging;
