import { RequestError } from '@sellvane/platform/requests/RequestError';
import { renewSessionMark } from '#/core/storage';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { createStore } from '#test/renderWithProviders';
import { showAfterFailure } from './showChange';

const nothing = () => {};

test.each([
  ['was refused', 'refused', nothing, 1],
  ['has got no answer', 'cut', nothing, 2],
  ['has got no answer, and whose session has ended since', 'cut', renewSessionMark, 1],
] as const)('loads of the listing after a change that %s', async (_, kind, meanwhile, loads) => {
  jest.useFakeTimers();
  await signInDealer();
  const { paths } = fakeMarketplace();
  createStore().dispatch(showAfterFailure(new RequestError(kind), ['car-1']));
  await jest.advanceTimersByTimeAsync(30_000);
  meanwhile();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(paths().filter(path => path.includes('car-1'))).toHaveLength(loads);
});
