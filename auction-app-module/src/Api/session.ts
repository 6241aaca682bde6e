import { record, text } from '@sellvane/platform/readers';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { type Answer, DELETE, performPublicRequest, performRequest, POST } from '../Client/performRequest';
import { readUser, type UserRecord } from '../Records/UserRecord';
import type { Tenant } from '../State/tenantState';
import { at, callBackOffice, field, isRefusal, readMessage, recordOf } from './callBackOffice';

export interface SignIn {
  user: UserRecord;
  /** The answer's headers hold the tokens of the new session. */
  headers: Answer['headers'];
}

export const signInOf = (answer: Answer): SignIn => ({
  user: recordOf(answer, field('user', readUser)),
  headers: answer.headers,
});

/** Signs a dealer of the marketplace in without a second login. Resolves with nothing for one who has no auction account. */
export async function loginExternalUser(externalId: string, email: string) {
  try {
    return signInOf(
      await performRequest(POST, at`external/auction/auth`, { email, external_id: externalId }, true),
    );
  } catch (failure) {
    if (failure instanceof RequestError && failure.kind === 'refused' && isRefusal(failure.body))
      return undefined;
    throw failure;
  }
}

const readCredentials = field('user', record({ firebase_email: text, firebase_password: text }));

/** Asks for new credentials of the realtime database. */
export async function loginExternalUserFirebase(externalId: string, email?: string) {
  const body = { email, external_id: externalId };
  const { data } = await performRequest(POST, at`external/auction/auth/firebase`, body, true);
  return readCredentials(data) ?? {};
}

/** @public */
export const performLogoutCall = (playerId: string) =>
  callBackOffice(DELETE, at`auth/sign_out?player_id=${playerId}`, readMessage);

export const deleteUser = () => callBackOffice(DELETE, at`auth`, readMessage, {});

/** The whole answer: its headers may carry a session. */
export const getTenantDetails = () =>
  performPublicRequest<{ success: boolean; tenant: Tenant }>(at`current/public_details`, {
    withSession: true,
  });
