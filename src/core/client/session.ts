import { getAccessToken, getAccountId, getRequestAccountId } from '#/core/storage';
import { readClaims } from './claims';

/** On whose behalf a request is sent. */
export interface Session {
  accessToken?: string;
  /** The agency account that the user acts for. Staff act for none. */
  account: Record<string, string>;
}

export function readSession(): Session {
  const id = readClaims()?.flags?.is_motors_agent ? undefined : getRequestAccountId();
  return { accessToken: getAccessToken(), account: id ? { 'SELECTED-AGENT-USER-ID': `${id}` } : {} };
}

/** For whom the session acts: the user, for the agency that they have chosen. What the back end answers belongs to them alone. */
export const sessionOwner = () => `${readClaims()?.user_data?.user_id}/${getAccountId()}`;
