import { withoutNulls } from '@sellvane/platform/requests/received';
import { decode } from '#/core/base64';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { getAccessToken } from '#/core/storage';

/** What the access token says about its user. */
export interface AccessTokenClaims {
  user_data?: { user_id?: number; email?: string; phone?: string };
  flags?: {
    /** A member of the marketplace's own staff. */
    is_motors_agent?: boolean;
    is_rental_cars_agent?: boolean;
  };
}

export function readClaims(): AccessTokenClaims | undefined {
  const token = getAccessToken();
  if (!token) return undefined;
  try {
    return withoutNulls(JSON.parse(decode(token.split('.')[1]!))) as AccessTokenClaims;
  } catch (error) {
    exceptionHandler(ExceptionContexts.GET_USER_DETAILS_GENERIC, error);
    return {};
  }
}

/** Nothing when nobody is signed in; an empty record when the token cannot be read. */
export const getUserDetails = async () => readClaims();

export const isMotorsAgent = async () => Boolean(readClaims()?.flags?.is_motors_agent);
export const isRentalAgent = async () => Boolean(readClaims()?.flags?.is_rental_cars_agent);
