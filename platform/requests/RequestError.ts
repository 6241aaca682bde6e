/** How a request can fail. Whoever reacts to a failure asks for its kind, never for words in its message. */
export type FailureKind =
  /** The back end has answered, but with a no, or without what was asked for. */
  | 'refused'
  /** No answer came in time. */
  | 'timeout'
  /** The connection failed before the answer was there. */
  | 'cut'
  /** A back end in trouble has answered, or a page in its place: neither says anything about the request itself. */
  | 'trouble'
  /** There was no line, and nothing was sent. */
  | 'offline'
  /** Nothing was sent, since the try before it may still be under way. */
  | 'unsettled'
  /** Whoever asked has gone on without the answer: nobody reacts to it. */
  | 'late'
  /** The session has ended. */
  | 'loggedOut'
  /** The agency has taken a right away. */
  | 'permissionsChanged'
  /** The dealer's account sleeps. */
  | 'hibernated'
  /** The app cannot go on without what was asked for. */
  | 'blocker';

/** What a back end has answered in place of a good answer. */
interface FailedAnswer {
  status?: number;
  body?: unknown;
}

/** The failure of a request, on both sides of the app. */
export class RequestError extends Error {
  readonly name: string = 'RequestError';
  readonly status?: number;
  readonly body?: unknown;

  constructor(
    readonly kind: FailureKind,
    message = '',
    { status, body }: FailedAnswer = {},
  ) {
    super(message);
    this.status = status;
    this.body = body;
  }
}

export const kindOf = (failure: unknown) => (failure instanceof RequestError ? failure.kind : undefined);

/** Where the app cannot go on without an answer, the failure names why there is none as its cause. */
export const reasonOf = (failure: unknown) =>
  (kindOf(failure) === 'blocker' && (failure as RequestError).cause) || failure;

/**
 * A change has three outcomes: done, refused, and this one. It may have been done all the same, so nobody may call it
 * failed, or send it again, before the back end has been asked what became of it.
 */
export const isUnanswered = (failure: unknown) =>
  ['timeout', 'cut', 'trouble', 'unsettled'].includes(kindOf(failure) ?? '');

/** What a proxy or a hotel's network answers in the back end's place, often with a good status. */
export const isWebPage = (text: unknown) => typeof text === 'string' && /^\s*</.test(text);

/** Whether a failed answer is a no, or says nothing about the request itself. */
export const kindOfAnswer = (status = 0, body?: unknown): FailureKind =>
  status >= 500 || status === 408 || status === 429 || isWebPage(body) ? 'trouble' : 'refused';
