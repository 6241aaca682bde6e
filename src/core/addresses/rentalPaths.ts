// Rental agents have a family of paths of their own. In patterns a group stands for a part that both paths share.

const LISTING_DETAILS = '/dealer/v2/listing/([^/]+)/details/';
const CONSUMPTION_PERIOD = '/dealer/v2/credits-consumption/\\?from_date=([^&]+)&to_date=([^&]+)';
const LISTING_AUTO_VAS = '/dealer/v2/auto-vas/\\?listing_id=([^&]+)&category_id=([^&]+)&product_slug=([^&]+)';

/** Tried in this order. */
export const urlPatterns = [LISTING_DETAILS, CONSUMPTION_PERIOD, LISTING_AUTO_VAS];

export const urlsMapping: Record<string, Record<string, string> | undefined> = {
  rental: {
    '/dealer/v2/listing/': '/rental/v1/listing/',
    '/dealer/v3/listing/': '/rental/v1/listing/',
    '/api/v2/used-cars/listings/premium/': '/rental/v1/premium/',
    '/dealer/vas/v1/premium/': '/rental/v1/premium/',
    '/api/v2/used-cars/listings/feature/': '/rental/v1/feature/',
    '/dealer/vas/v1/featured/': '/rental/v1/feature/',
    '/api/v2/used-cars/listings/refresh/': '/rental/v1/refresh/',
    '/dealer/vas/v1/refresh/': '/rental/v1/refresh/',
    [LISTING_DETAILS]: '/rental/v1/listing/([^/]+)/',
    '/dealer/v2/credits-consumption/': '/rental/v1/credits-consumption/',
    [CONSUMPTION_PERIOD]: '/rental/v1/credits-consumption/\\?from_date=([^&]+)&to_date=([^&]+)',
    '/dealer/v2/credits-required/': '/rental/v1/credits-required/',
    '/dealer/v2/credits-consumption/export/': '/rental/v1/credits-consumption/export/',
    '/api/v2/used-cars/listings/delete/': '/rental/v1/listings/delete/',
    '/dealer/v2/auto-vas/': '/rental/v1/auto-vas/',
    [LISTING_AUTO_VAS]: '/rental/v1/auto-vas/\\?listing_id=([^&]+)&category_id=([^&]+)&product_slug=([^&]+)',
    '/dealer/v1/listing/facet/': '/rental/v1/listing/facet/',
  },
};

/** The first pattern that occurs in the path, with what its groups stand for there. */
export function findPatternAndValues(path: string, patterns: string[]) {
  for (const pattern of patterns) {
    const match = new RegExp(pattern).exec(path);
    if (match) return { pattern, values: match.slice(1) };
  }
  return undefined;
}

/** The pattern as a path, its groups replaced by the values in their order. */
export const insertValuesIntoPattern = (text: string, values: string[]) =>
  values.reduce((path, value) => path.replace(/\(\[\^[/&]\]\+\??\)/, () => value), text.replaceAll('\\', ''));

/** The path that serves this kind of agent. What follows a pattern, such as a page number, is kept. */
export function pathFor(agentType: string | undefined, path: string) {
  const paths = agentType && urlsMapping[agentType];
  if (!paths) return path;
  const found = findPatternAndValues(path, urlPatterns);
  if (!found) return path.replace(/^[^?]*/, route => paths[route] ?? route);
  const replacement = paths[found.pattern];
  return replacement
    ? path.replace(new RegExp(found.pattern), () => insertValuesIntoPattern(replacement, found.values))
    : path;
}
