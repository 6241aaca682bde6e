import type { SessionTokens } from '../Client/sessionHeaders';

export const userHasAuthTokens = (session: SessionTokens) =>
  Boolean(session['access-token'] && session.uid && session.client);

/** A count for the upcoming and for the live auctions of each group. */
export const getGroupsWithSlugs = (groups: { id: number }[] = []) =>
  new Map(groups.flatMap(({ id }) => [`${id}-upcoming`, `${id}-live`]).map(key => [key, 0]));
