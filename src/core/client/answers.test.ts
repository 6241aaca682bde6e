import { RequestError } from '@sellvane/platform/requests/RequestError';
import { type Answer, answerWith, isFailedAnswer, markFailed } from './answers';

interface Listings {
  listings?: number[];
}

test('only a successful answer that holds what was asked for is good', () => {
  expect(answerWith({ listings: [] } as Answer<Listings>, 'listings')).toEqual({ listings: [] });
  for (const body of [{}, { listings: null }, markFailed({ listings: [1] }, 400), 'Not found', null]) {
    expect(() => answerWith(body as Answer<Listings>, 'listings')).toThrow(RequestError);
  }
});

test('a refusal tells the status and the message of the back end', () => {
  const body = markFailed({ message: 'Not enough credits' }, 403) as Answer<Listings>;
  expect(isFailedAnswer(body)).toBe(true);
  expect(() => answerWith(body)).toThrow(
    expect.objectContaining({ message: 'Not enough credits', status: 403, body }),
  );
});
