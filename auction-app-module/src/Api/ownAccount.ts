// The account of an auction app that stands alone. Dealers of the marketplace are signed on without these.
import { performRequest, POST, PUT } from '../Client/performRequest';
import { at, callBackOffice, readMessage } from './callBackOffice';
import { signInOf } from './session';

/**
 * Uses performRequest and not callBackOffice, which would drop the headers that hold the new
 * session's tokens. A refusal still throws, through recordOf in signInOf.
 */
export async function login(email: string, password: string, playerId: string, report401 = false) {
  const body = { email, password, player_id: playerId, platform: 'auction', is_mobile: true };
  return signInOf(await performRequest(POST, at`auth/sign_in`, body, false, undefined, report401, false));
}

/**
 * Resolves with a message and no session, unlike login.
 */
export const performAuth = (name: string, email: string, phone: string, cityId: number) =>
  callBackOffice(POST, at`auth`, readMessage, {
    first_name: name,
    email,
    phone,
    type: 'AuctionUser',
    auction_user_profile_attributes: { city_id: cityId },
  });

/**
 * Shared by the calls below: each resolves with the back office's message, and a refusal throws.
 */
const put = (address: string, body: object) => callBackOffice(PUT, address, readMessage, body);

export const verifyOTP = (otp: string, isPasswordReset?: boolean) =>
  put(at`auth/verify_otp`, { otp, is_password_reset: isPasswordReset });

/**
 * The body goes out as it is given, so the caller decides on its keys.
 */
export const resendOtp = (body: object) => put(at`auth/resend_otp`, body);

export const resendPassword = (body: object) => put(at`auth/reset_password`, body);

export const performPasswordChangeRequest = (current: string, password: string, confirmation: string) =>
  put(at`auth/password`, { current_password: current, password, password_confirmation: confirmation });

/**
 * The whole name is sent as first_name; it is not split.
 */
export const performEditProfileCall = (name: string, email: string) =>
  put(at`auth`, { first_name: name, email });
