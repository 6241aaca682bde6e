import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act, renderHook } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { failureOf } from '#/core/client';
import { hibernatedError } from '#/core/client/errors';
import { updateToastState } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { useApiErrorHandler } from './useApiErrorHandler';

const mockDispatch = jest.fn();
const mockLogout = jest.fn(async () => {});
const mockResetTo = jest.fn();
jest.mock('#/core/state/hooks', () => ({ useAppDispatch: () => mockDispatch }));
jest.mock('#/core/routes', () => ({ useRoutes: () => ({ resetTo: mockResetTo }) }));
jest.mock('../session/useLogout', () => ({ useLogout: () => mockLogout }));

class Boundary extends Component<{ children: ReactNode; onCatch: (failure: unknown) => void }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(failure: unknown) {
    this.props.onCatch(failure);
  }
  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/** Hands a failure to the hook and tells all that came of it. */
async function reactionOf(failure: unknown, fromPostLogin?: boolean) {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  const seen: string[] = [];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Boundary onCatch={() => seen.push('crash screen')}>{children}</Boundary>
  );
  const { result } = await renderHook(() => useApiErrorHandler({ replacesScreen: true }), { wrapper });
  await act(async () => result.current.handleError(failure, () => seen.push('fallback'), fromPostLogin));
  for (const [action] of mockDispatch.mock.calls) {
    if (updateToastState.match(action)) seen.push(action.payload.toastMsg);
  }
  if (mockLogout.mock.calls.length) seen.push('logout');
  for (const [target] of mockResetTo.mock.calls) seen.push(JSON.stringify(target));
  return seen;
}

const GENERIC = translate('generic_error');
const CHANGED = translate('permissions_changed');
const hibernated = hibernatedError({ representative: { mobile: '+971501234567' } });
const accounts = { unexpectedError: true, url: 'https://dubai.example.com/dealer/v2/accounts/?limit=20' };

test.each<[string, unknown, string[]]>([
  ['a withdrawn permission', new RequestError('permissionsChanged'), [CHANGED, 'logout']],
  ['no accounts', failureOf(accounts), ['logout']],
  ['a lost session', new RequestError('loggedOut'), ['logout']],
  [
    'a hibernated dealer',
    hibernated,
    ['{"screen":"HibernatedUserScreen","params":{"number":"+971501234567"}}'],
  ],
  ['no answer in time', new RequestError('timeout'), ['crash screen', GENERIC]],
  ['no dealer information', new RequestError('blocker'), ['crash screen', GENERIC]],
  ['a failure of a session that has ended', new RequestError('late'), []],
  ['a cut connection', new RequestError('cut'), ['fallback']],
  ['a back end in trouble', new RequestError('trouble'), ['fallback']],
  ['an address that is no text', failureOf({ unexpectedError: true, url: 5 }), ['fallback']],
  ['a fault of the app', new TypeError('undefined is no function'), ['fallback']],
  ['nothing', undefined, ['fallback']],
])('%s', async (_, failure, expected) => {
  expect(await reactionOf(failure)).toEqual(expected);
});

test('right after the sign-in a hibernated dealer chooses the kind of account', async () => {
  expect(await reactionOf(hibernated, true)).toEqual(['"SelectAccountScreen"']);
});
