import { createNavigationContainerRef, type ParamListBase, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { AppState, BackHandler } from 'react-native';
import { routeName, type ScreenKey } from '#/core/routes';
import { isDepositOnItsWay } from '#/features/auctionAccount/paidDeposits';
import { renderWithProviders } from '#test/renderWithProviders';
import { useWebFlow } from './useWebFlow';
import { updateWebviewState, type WebviewState } from './webviewState';

jest.mock('@sellvane/platform/device', () => ({ ...jest.requireActual('@sellvane/platform/device') }));
jest.useFakeTimers();

const SITE = 'https://dubai.sellvane.com/en';
const CHECKOUT = `${SITE}/motors/api/auction-checkout/?token=secret`;
const BANK = 'https://bank.example/confirm';
const PAID = `${SITE}/motors/payment/success/`;
const DECLINED = `${SITE}/motors/payment/failed/`;

const deposit: Partial<WebviewState> = {
  webviewUrl: CHECKOUT,
  checkOnLoadType: 'start',
  closingCondition: ['/payment/success/'],
  lastBackUrl: ['/motors/api/auction-checkout/'],
  exitScreen: [{ screen: 'FuelYourAccountStep1Screen' }],
  successScreen: [{ screen: 'SetupAccountCompleteScreen' }],
  isResetRouteAfterSuccess: true,
};

const FORM = `${SITE}/place-an-ad/motors/used-cars/new/`;
const ad: Partial<WebviewState> = { closingCondition: ['/complete/'], exitScreen: [], isPreventBack: true };

const BACK = 'back key';
const HEADER_BACK = 'back button';
const NOTIFICATION = 'notification that leads to the first screen';
const [LEAVE_APP, RETURN] = ['background', 'active'] as const;
const LINE_BREAKS = 'line breaks';
const QUARTER_MINUTE = '15 seconds';
const askFor = (address: string) => `ask for ${address}`;
const [CANCEL, CONFIRM] = ['Cancel', 'Confirm'];

const SCREENS: ScreenKey[] = [
  'PaymentPendingScreen',
  'FuelYourAccountStep1Screen',
  'DocumentViewerScreen',
  'Webview',
  'SetupAccountCompleteScreen',
];
const [FIRST, EXIT, BELOW, STAYS, COMPLETE] = SCREENS as [ScreenKey, ...ScreenKey[]];
const Stack = createNativeStackNavigator();
const Empty = () => null;

/** Lets a dealer go through pages, on a stack of four screens. Tells which screen is on top then, and what else happened. */
async function visit(steps: string[], flow: Partial<WebviewState> = {}) {
  const happened: string[] = [];
  const page = {
    current: { goBack: () => happened.push('page back'), redirect: (to: string) => happened.push(to) },
  };
  const events = createRef<ReturnType<typeof useWebFlow>>();
  function Flow() {
    const handlers = useWebFlow(page);
    useImperativeHandle(events, () => handlers);
    return null;
  }
  const navigation = createNavigationContainerRef<ParamListBase>();
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { store, unmount } = renderWithProviders(
    <Stack.Navigator>
      {SCREENS.map(key => (
        <Stack.Screen key={key} name={routeName(key)} component={key === 'Webview' ? Flow : Empty} />
      ))}
    </Stack.Navigator>,
    { navigation },
  );
  await act(async () => {
    store.dispatch(updateWebviewState({ ...deposit, ...flow }));
    for (const key of SCREENS.slice(1, 4)) navigation.dispatch(StackActions.push(routeName(key)));
  });

  // A page goes on loading while its screen slides away.
  const { onLoadStart, onLoadEnd, onLoadFailed } = events.current!;
  for (const step of steps) {
    const button = store.getState().dialogState.dialogActions.find(({ label }) => label === step);
    await act(async () => {
      if (button) return button.callback();
      if (step === HEADER_BACK) return navigation.goBack();
      if (step === NOTIFICATION) return navigation.dispatch(StackActions.popTo(routeName(FIRST)));
      if (step === BACK) return void (listen.mock.lastCall![1] as () => unknown)();
      if (step === LINE_BREAKS) return void happened.push(`missing: ${onLoadFailed()}`);
      if (step === QUARTER_MINUTE) return jest.advanceTimersByTime(15_000);
      if (step === LEAVE_APP || step === RETURN)
        return jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(step));
      if (step.startsWith(askFor(''))) return onLoadStart(step.slice(askFor('').length));
      onLoadStart(step);
      onLoadEnd(step);
    });
  }
  await act(async () => jest.advanceTimersByTime(500));

  const top = SCREENS.find(key => routeName(key) === navigation.getCurrentRoute()?.name);
  const { dialogState, toastState } = store.getState();
  if (dialogState.showDialog) happened.push(dialogState.dialogActions.length ? 'question' : 'popup');
  if (toastState.showToast) happened.push(toastState.toastType);
  unmount();
  expect(store.getState().webviewState.webviewUrl).toBe('');
  return [top, ...happened];
}

test.each([
  ['goes on while the dealer pays', [CHECKOUT, BANK], [STAYS]],
  ['believes no marker in a query', [`${SITE}/terms?return_url=${PAID}`, `${BANK}#${DECLINED}`], [STAYS]],
  ['ends once, though the last page is loaded twice', [CHECKOUT, `${PAID}?order=7`, PAID], [COMPLETE]],
  ['goes back after a failure, and does not end again', [CHECKOUT, DECLINED, PAID], [BELOW, 'error']],
  ['is left by the back key on its first page', [CHECKOUT, BACK], [EXIT]],
  ['is left by the back key before any page', [BACK], [EXIT]],
  ['steps back inside the page from any other', [CHECKOUT, BANK, BACK], [STAYS, 'page back']],
])('a payment %s', async (_, steps, expected) => {
  expect(await visit(steps)).toEqual(expected);
});

test.each([
  ['a deposit waits for its last page', [askFor(PAID), LEAVE_APP, RETURN], [STAYS]],
  [
    'a deposit waits no longer than 15 seconds',
    [BANK, QUARTER_MINUTE, askFor(PAID), QUARTER_MINUTE],
    [COMPLETE],
  ],
  [
    'a deposit ends with the page that the last one leads on to',
    [askFor(PAID), `${SITE}/account/`],
    [COMPLETE],
  ],
  [
    'a deposit names its last page, and no other, when the line breaks, and then waits for the dealer',
    [askFor(BANK), LINE_BREAKS, askFor(PAID), LINE_BREAKS, QUARTER_MINUTE],
    [STAYS, 'missing: undefined', `missing: ${PAID}`],
  ],
  [
    'a deposit waits anew for a lost page that is asked for again',
    [askFor(PAID), LINE_BREAKS, askFor(PAID), QUARTER_MINUTE],
    [COMPLETE, `missing: ${PAID}`],
  ],
  ['an ad ends before its last page is there', [askFor(`${SITE}/complete/`)], [COMPLETE], ad],
])(
  'on an iPhone, which tells of a page before it asks for it, %s',
  async (_, steps, expected, flow = { depositOf: 7 }) => {
    const phone = jest.replaceProperty(jest.requireMock('@sellvane/platform/device'), 'isIOS', true);
    expect(await visit([CHECKOUT, ...steps], flow)).toEqual(expected);
    phone.restore();
  },
);

test('a deposit that was paid is on its way for a quarter of an hour, whatever the clock is set to', async () => {
  const paidAt = Date.now();
  const isOnItsWay = (minutes: number, profile = 7) => {
    jest.setSystemTime(paidAt + minutes * 60_000);
    return isDepositOnItsWay(profile);
  };
  await visit([CHECKOUT, PAID], { depositOf: 7 });
  expect([isOnItsWay(14), isOnItsWay(16), isOnItsWay(-60), isOnItsWay(1, 8)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
  await visit([CHECKOUT, DECLINED], { depositOf: 7 });
  expect(isOnItsWay(1)).toBe(false);
});

test.each([
  ['skips the choice of a category', [`${SITE}/place-an-ad/pick-a-category/`], [STAYS, FORM]],
  ['asks at the back key', [FORM, BACK], [STAYS, 'question']],
  ['stays when the dealer thinks again', [HEADER_BACK, CANCEL], [STAYS]],
  ['is left when the dealer means it', [HEADER_BACK, CONFIRM], [BELOW]],
  ['is left by the back key too', [BACK, CONFIRM], [BELOW]],
  ['makes way for a notification when the dealer means it', [NOTIFICATION, CONFIRM], [FIRST]],
  ['holds a notification off when the dealer thinks again', [NOTIFICATION, CANCEL], [STAYS]],
  ['drops its question when the ad gets through', [BACK, `${SITE}/complete/`], [COMPLETE]],
  [
    'goes back one screen when edited',
    [`${SITE}/edit_complete`, `${SITE}/edit_complete/`],
    [BELOW, 'success'],
  ],
  ['goes back under the popup without credits', [`${SITE}/out-of-credits/`], [BELOW, 'popup']],
  ['goes back with a toast for too dear a car', [`${SITE}/out-of-capped-credits/`], [BELOW, 'error']],
])('the form of an ad %s', async (_, steps, expected) => {
  expect(await visit(steps, ad)).toEqual(expected);
});

test('a flow that looks only at loaded pages knows no failed payment', async () => {
  expect(await visit([DECLINED, PAID], { checkOnLoadType: 'end' })).toEqual([COMPLETE]);
});
