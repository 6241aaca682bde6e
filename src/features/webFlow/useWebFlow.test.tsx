import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { toastState } from '#/core/state/toastState';
import { useWebFlow } from './useWebFlow';
import { updateWebviewState, webviewState, type WebviewState } from './webviewState';

const mockRoutes = { goBack: jest.fn(), answerOpener: jest.fn(), resetTo: jest.fn() };
jest.mock('#/core/routes', () => ({ useRoutes: () => mockRoutes }));

const SITE = 'https://dubai.sellvane.com/en';
const CHECKOUT = `${SITE}/motors/api/auction-checkout/?token=secret`;
const BANK = 'https://bank.example/confirm';
const PAID = `${SITE}/motors/payment/success/`;
const DECLINED = `${SITE}/motors/payment/failed/`;

const deposit: Partial<WebviewState> = {
  webviewUrl: CHECKOUT,
  loadWebView: true,
  checkOnLoadType: 'start',
  closingCondition: ['/payment/success/'],
  lastBackUrl: ['/motors/api/auction-checkout/'],
  exitScreen: [{ screen: 'FuelYourAccountStep1Screen' }],
  successScreen: [{ screen: 'SetupAccountCompleteScreen' }],
  isResetRouteAfterSuccess: true,
};

const BACK = 'back key';

/** Lets a dealer go through pages and tells where the app went. */
async function visit(steps: string[], flow: Partial<WebviewState> = {}) {
  jest.clearAllMocks();
  const store = configureStore({ reducer: combineReducers({ webviewState, toastState }) });
  store.dispatch(updateWebviewState({ ...deposit, ...flow }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const page = { current: { goBack: jest.fn() } };

  const { result, unmount } = await renderHook(() => useWebFlow(page), { wrapper });
  for (const step of steps) {
    await act(async () => {
      if (step === BACK) return void (listen.mock.lastCall![1] as () => unknown)();
      result.current.onLoadStart(step);
      result.current.onLoadEnd(step);
    });
  }
  await unmount();
  expect(store.getState().webviewState.webviewUrl).toBe('');

  const ways = { ...mockRoutes, 'page back': page.current.goBack };
  return Object.entries(ways).flatMap(([way, { mock }]) =>
    mock.calls.map(([target]) => (target ? `${way} ${target.screen ?? target}` : way)),
  );
}

const EXIT = 'answerOpener FuelYourAccountStep1Screen';
const COMPLETE = 'resetTo SetupAccountCompleteScreen';

test.each<[string, string[], string[]]>([
  ['goes on while the dealer pays', [CHECKOUT, BANK], []],
  ['ends once, though the last page is loaded twice', [CHECKOUT, PAID, PAID], [COMPLETE]],
  ['goes back after a failure, and does not end again', [CHECKOUT, DECLINED, PAID], ['goBack']],
  ['is left by the back key on its first page', [CHECKOUT, BACK], [EXIT]],
  ['is left by the back key before any page', [BACK], [EXIT]],
  ['steps back inside the page from any other', [CHECKOUT, BANK, BACK], ['page back']],
])('a payment %s', async (_, steps, expected) => {
  expect(await visit(steps)).toEqual(expected);
});

test('a flow that looks only at loaded pages knows no failed payment', async () => {
  expect(await visit([DECLINED, PAID], { checkOnLoadType: 'end' })).toEqual([COMPLETE]);
});

test('without a way out, leaving counts as success', async () => {
  expect(await visit([BACK], { exitScreen: [], isResetRouteAfterSuccess: false })).toEqual([
    'answerOpener SetupAccountCompleteScreen',
  ]);
});
