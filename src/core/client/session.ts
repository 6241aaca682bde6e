import { getAccessToken, getRequestAccountId } from '#/core/storage';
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
