/** The words by which the app tells the client's own failures apart. */
export const ERRORS = {
  LOGGED_OUT: 'LoggedOut',
  TIMEOUT: 'Timeout',
  UNKNOWN: 'Unknown',
  BLOCKER: 'Blocker',
  HIBERNATED: 'Hibernated',
  PERMISSION_NOT_ALLOWED: 'PermissionNotAllowed',
  RETRY: 'Retry',
} as const;

/** A message of the client's own failures. "LoggedOut", "Timeout" and "Hibernated" are followed by more. */
export type ApiErrorMessage =
  | (typeof ERRORS)[keyof typeof ERRORS]
  | `${typeof ERRORS.LOGGED_OUT | typeof ERRORS.TIMEOUT}: ${string}`
  | `${typeof ERRORS.HIBERNATED}#${string}#${string}`;

/** Texts by which answers and failures of the sign-in are recognised. */
export const RESPONSES = {
  DJANGO_NATIVE_PERMISSION_NOT_ALLOWED: 'You do not have permission to perform this action.',
  USER_CANCELLED_MESSAGE: 'The user canceled the sign in request',
  SIGN_IN_ACTION_CANCELLED: 'Sign in action cancelled',
} as const;

/** HTTP statuses, and the back end's own error codes from 40001 on. */
export const STATUS_CODES = {
  OK: 200,
  SUCCESS_NO_CONTENT: 204,
  NOT_FOUND: 404,
  FORBIDDEN: 403,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  INTERNAL_SERVER_ERROR: 500,
  UNAVAILABLE_API_ERROR: 503,
  HIBERNATED_USER: 40001,
  PERMISSION_NOT_ALLOWED: 40002,
  INSUFICIENT_CREDITS: 40003,
} as const;

/** A failed product request with one of these statuses may show its own message. */
export const VAS_REQUESTS_ALLOWED_STATUS_CODES: readonly number[] = [
  STATUS_CODES.OK,
  STATUS_CODES.BAD_REQUEST,
  STATUS_CODES.FORBIDDEN,
  STATUS_CODES.UNAUTHORIZED,
];

const apiError = (message: ApiErrorMessage) => new Error(message);

export const loggedOutError = (address: string) => apiError(`${ERRORS.LOGGED_OUT}: ${address}`);
export const timeoutError = (address: string) => apiError(`${ERRORS.TIMEOUT}: ${address}`);
export const unknownError = () => apiError(ERRORS.UNKNOWN);
export const blockerError = () => apiError(ERRORS.BLOCKER);
export const permissionError = () => apiError(ERRORS.PERMISSION_NOT_ALLOWED);

interface HibernatedBody {
  representative?: { mobile?: string } | null;
  auction_profile?: unknown;
  auction_profile_status?: unknown;
}

/** Carries the account manager's number and the auction profile, which such a dealer may still use. */
export function hibernatedError(body: HibernatedBody) {
  const { representative, auction_profile = {}, auction_profile_status = false } = body;
  const auction = JSON.stringify({ auction_profile, auction_profile_status });
  return apiError(`${ERRORS.HIBERNATED}#${representative?.mobile ?? ''}#${auction}`);
}
