export { decode, encode } from '#/core/base64';
export { answerWith, bodyOfRefusal, failureOf, isFilled, listOf, mayLackRight } from './answers';
export { getUserDetails, isMotorsAgent, isRentalAgent, type AccessTokenClaims } from './claims';
export {
  blockerError,
  getSleeper,
  permissionError,
  RESPONSES,
  STATUS_CODES,
  VAS_REQUESTS_ALLOWED_STATUS_CODES,
} from './errors';
export { formFile } from './formFile';
export { read, send } from './readAndSend';
export { refreshToken } from './refreshToken';
export { sendOrFind } from './sendOrFind';
export { sessionOwner } from './session';
export { createNewAccountApi } from './signUp';
export {
  giveUpSignIn,
  removeDealerInfo,
  login,
  SOCIAL_PLATFORMS,
  socialLogins,
  type SocialPlatform,
} from './signIn';
