import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { useTokenRenewal } from './useTokenRenewal';

test('the session is renewed only while the app is looked at', async () => {
  jest.useFakeTimers();
  await signInDealer();
  const { calls } = fakeMarketplace();
  const view = renderHookWithProviders(useTokenRenewal);
  const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));

  AppState.currentState = 'background';
  await seconds(60);
  expect(calls).toHaveLength(0);
  AppState.currentState = 'active';
  await seconds(5);
  expect(calls).toHaveLength(1);
  view.unmount();
});
