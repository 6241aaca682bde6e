import { saveCurrentAccount, removeTokens } from '#/core/storage';
import { answerWith, isFailedAnswer, markFailed, RefusedError, type Answer } from './answers';
import { startRequest } from './startRequest';

interface Listings {
  listings?: number[];
}

test('only a successful answer that holds what was asked for is good', () => {
  expect(answerWith({ listings: [] } as Answer<Listings>, 'listings')).toEqual({ listings: [] });
  for (const body of [{}, { listings: null }, markFailed({ listings: [1] }, 400), 'Not found', null]) {
    expect(() => answerWith(body as Answer<Listings>, 'listings')).toThrow(RefusedError);
  }
});

test('a refusal tells the status and the message of the back end', () => {
  const body = markFailed({ message: 'Not enough credits' }, 403) as Answer<Listings>;
  expect(isFailedAnswer(body)).toBe(true);
  expect(() => answerWith(body)).toThrow(
    expect.objectContaining({ message: 'Not enough credits', status: 403, body }),
  );
});

describe('an answer no longer counts', () => {
  const account = { agent_user_id: 1, agent_email: '', agent_name: '' };

  test.each<[string, () => unknown, boolean]>([
    ['after a newer request of the same list', () => startRequest('listings'), false],
    ['after a logout', removeTokens, false],
    ['after another account was chosen', () => saveCurrentAccount({ ...account, agent_user_id: 2 }), false],
    ['but does while the account is only saved again', () => saveCurrentAccount(account), true],
    ['but does after a request of another list', () => startRequest('leads'), true],
  ])('%s', async (_, event, isStillCurrent) => {
    await saveCurrentAccount(account);
    const isCurrent = startRequest('listings');
    await event();
    expect(isCurrent()).toBe(isStillCurrent);
  });
});
