import { kindOf, kindOfAnswer, RequestError } from '@sellvane/platform/requests/RequestError';

/** How the messages of the client's own failures begin, in reports and logs. The app tells failures apart by their kind. */
const ERRORS = {
  LOGGED_OUT: 'LoggedOut',
  TIMEOUT: 'Timeout',
  UNKNOWN: 'Unknown',
  BLOCKER: 'Blocker',
  HIBERNATED: 'Hibernated',
  PERMISSION_NOT_ALLOWED: 'PermissionNotAllowed',
} as const;

/** Texts by which answers and failures of the sign-in are recognised. */
export const RESPONSES = {
  USER_CANCELLED_MESSAGE: 'The user canceled the sign in request',
  SIGN_IN_ACTION_CANCELLED: 'Sign in action cancelled',
} as const;

/** Without a code of its own the back end says it in its framework's words, in the user's language. */
export const PERMISSION_TEXTS: unknown[] = [
  'You do not have permission to perform this action.',
  'ليس لديك صلاحية للقيام بهذا الإجراء.',
];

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

export const loggedOutError = (address: string) =>
  new RequestError('loggedOut', `${ERRORS.LOGGED_OUT}: ${address}`);
export const timeoutError = (address: string) => new RequestError('timeout', `${ERRORS.TIMEOUT}: ${address}`);
export const blockerError = (cause?: unknown) =>
  Object.assign(new RequestError('blocker', ERRORS.BLOCKER), { cause });
export const permissionError = () => new RequestError('permissionsChanged', ERRORS.PERMISSION_NOT_ALLOWED);
/** For an answer that cannot be read. */
export const unknownError = (status: number, text?: string) =>
  new RequestError(kindOfAnswer(status, text), ERRORS.UNKNOWN, { status });

interface HibernatedBody {
  representative?: { mobile?: string };
  auction_profile?: object;
  auction_profile_status?: string | false;
}

/** A sleeping dealer may still call the account manager, and use the auction profile. */
const sleeperOf = ({
  representative,
  auction_profile = {},
  auction_profile_status = false,
}: HibernatedBody) => ({
  managerNumber: representative?.mobile ?? '',
  auction: { auction_profile, auction_profile_status },
});

export function hibernatedError(body: HibernatedBody) {
  const { managerNumber, auction } = sleeperOf(body);
  const message = `${ERRORS.HIBERNATED}#${managerNumber}#${JSON.stringify(auction)}`;
  return new RequestError('hibernated', message, { body });
}

/** What the back end has said of a dealer whose account sleeps; nothing for any other failure. */
export const getSleeper = (failure: unknown) =>
  kindOf(failure) === 'hibernated' ? sleeperOf((failure as RequestError).body as HibernatedBody) : undefined;
