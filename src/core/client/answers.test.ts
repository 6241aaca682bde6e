/*
 * Checks by plain calls, without any request, when a body is accepted and what a failure carries.
 */
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { answerWith, bodyOfRefusal, failureOf } from './answers';

interface Listings {
  listings?: number[];
}

test('only an answer that holds what was asked for is good', () => {
  expect(answerWith({ listings: [] } as Listings, 'listings')).toEqual({ listings: [] });
  for (const body of [{}, { listings: null }, 'Not found', null]) {
    expect(() => answerWith(body as Listings, 'listings')).toThrow(RequestError);
  }
});

// The kind decides: 403 makes a refusal, so the very same body object comes back, while the
// failure made of 503 is thrown on unchanged.
test('a refusal tells the status and the message of the back end', () => {
  const body = { message: 'Not enough credits' };
  expect(failureOf(body, 403)).toMatchObject({ kind: 'refused', message: body.message, status: 403, body });
  expect(bodyOfRefusal(failureOf(body, 403))).toBe(body);
  const inTrouble = failureOf(body, 503);
  expect(() => bodyOfRefusal(inTrouble)).toThrow(inTrouble);
});
