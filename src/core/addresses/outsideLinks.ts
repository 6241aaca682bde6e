/*
 * Builds links that lead out of the app: a mail address for support and store pages tagged with
 * their source.
 */
import { CONSUMER_APPSTORE_LINK, CONSUMER_PLAYSTORE_LINK, SUPPORT_EMAIL } from '#/core/settings';

export { POSTING_GUIDELINES } from '#/core/settings';

export const SUPPORT_TEAM = `mailto:${SUPPORT_EMAIL}`;

/**
 * An empty link stays empty, without a tag; an existing query is extended with '&'.
 */
const withSource = (link: string) => link && `${link}${link.includes('?') ? '&' : '?'}utm_source=web_banner`;

// The store pages of the marketplace's app for buyers.
export const SELLVANE_CONSUMER_APPSTORE_LINK = withSource(CONSUMER_APPSTORE_LINK);
export const SELLVANE_CONSUMER_PLAYSTORE_LINK = withSource(CONSUMER_PLAYSTORE_LINK);
