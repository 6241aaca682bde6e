import { hasFields, type With } from '@sellvane/platform/requests/received';
import { kindOf, kindOfAnswer, RequestError } from '@sellvane/platform/requests/RequestError';

/** The failure of a call whose answer is a refusal, or does not hold what was asked for. */
export function failureOf(body: unknown, status?: number) {
  const { message } = Object(body) as { message?: unknown };
  return new RequestError(kindOfAnswer(status), typeof message === 'string' ? message : '', { status, body });
}

/** Whether a field says anything. Of what there is none, some answers hold an empty list. */
export const isFilled = (field: unknown) =>
  typeof field === 'object' ? Object.keys(field ?? {}).length > 0 : Boolean(field);

/** Some refusals come with a good status. Whatever speaks of a failure is one. */
export function speaksOfFailure(body: unknown) {
  const { success, errors, unexpectedError } = Object(body) as Record<string, unknown>;
  return success === false || isFilled(errors) || isFilled(unexpectedError);
}

/**
 * For the few calls whose refusal says what the caller wants to know: its body. Any other failure goes on.
 *
 *     const answer = await read<Listing>(path, signal).catch(bodyOfRefusal);
 */
export function bodyOfRefusal(failure: unknown): unknown {
  if (failure instanceof RequestError && failure.kind === 'refused' && failure.body) return failure.body;
  throw failure;
}

/**
 * For what a user may have no right to: there that is a refusal like any other. Everywhere else it signs the user out.
 *
 *     const listing = await read<Listing>(path, signal).catch(mayLackRight);
 */
export function mayLackRight(failure: unknown): never {
  throw kindOf(failure) === 'permissionsChanged'
    ? new RequestError('refused', Object(failure).message)
    : failure;
}

/**
 * The answer with the fields that are named. Throws when it lacks one, so that an answer without what was asked for is
 * never stored, cached or shown as an empty result:
 *
 *     const { listings } = answerWith(await read<Listings>(LISTING_API_URL_V2, signal), 'listings');
 */
export function answerWith<Body extends object, Field extends keyof Body>(
  body: Body,
  ...fields: Field[]
): With<Body, Field> {
  if (!hasFields(body, ...fields)) throw failureOf(body);
  return body;
}

/** The answer of a call that sends a bare list. Throws for any other, as `answerWith` does. */
export function listOf<Entry>(body: Entry[]): Entry[] {
  if (!Array.isArray(body)) throw failureOf(body);
  return body;
}
