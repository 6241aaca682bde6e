import { hasFields, type With } from '@sellvane/platform/requests/received';
import { kindOfAnswer, RequestError } from '@sellvane/platform/requests/RequestError';

const STATUS = Symbol('status of a failed answer');

/** What the back end may say beside a failed status. Its fields differ from call to call. */
export interface FailedAnswer {
  readonly [STATUS]: number;
  readonly message?: string;
  readonly detail?: string;
  readonly errors?: unknown;
  readonly [field: string]: unknown;
}

/** The body of a call: what it asked for, or what the back end said instead. */
export type Answer<Body> = Body | FailedAnswer;

/** Notes on the body that its status failed. Neither JSON nor a copy of the body shows it. */
export function markFailed(body: unknown, status: number) {
  if (typeof body === 'object' && body !== null) Object.defineProperty(body, STATUS, { value: status });
  return body;
}

/** Whether the status of the answer failed. Calls with a record to look for use `answerWith` instead. */
export const isFailedAnswer = (body: unknown): body is FailedAnswer =>
  typeof body !== 'object' || body === null || STATUS in body;

/** The failure of a call whose answer does not hold what was asked for. */
export function failureOf(body: unknown) {
  const { message } = Object(body) as { message?: unknown };
  const status = isFailedAnswer(body) ? Object(body)[STATUS] : undefined;
  return new RequestError(kindOfAnswer(status), typeof message === 'string' ? message : '', { status, body });
}

/**
 * The good answer: its status succeeded and it holds the named fields. Throws for any other, so that a failed call is
 * never stored, cached or shown as an empty result:
 *
 *     const { listings } = answerWith(await read<Listings>(LISTING_API_URL_V2, signal), 'listings');
 */
export function answerWith<Body extends object, Field extends keyof Body>(
  body: Answer<Body>,
  ...fields: Field[]
): With<Body, Field> {
  if (isFailedAnswer(body) || !hasFields(body, ...fields)) throw failureOf(body);
  return body;
}

/** The good answer of a call that sends a bare list. Throws for any other, as `answerWith` does. */
export function listOf<Entry>(body: Answer<Entry[]>): Entry[] {
  if (isFailedAnswer(body) || !Array.isArray(body)) throw failureOf(body);
  return body;
}

/** The answer to a change that has no record to show for it. A refusal may come with a good status: whatever speaks of a failure is one. */
export function confirmed<Body extends object>(body: Answer<Body>): Body {
  const { success, errors, unexpectedError } = Object(body) as Record<string, unknown>;
  if (isFailedAnswer(body) || success === false || errors || unexpectedError) throw failureOf(body);
  return body;
}
