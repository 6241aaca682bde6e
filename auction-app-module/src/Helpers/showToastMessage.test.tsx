import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { renderInAuctions } from '../../test/renderInAuctions';
import { translate } from '../Translations/translate';
import { TranslationManager } from '../Translations/TranslationManager';
import { showFailure, showSuccess, showToastMessage } from './showToastMessage';

jest.useFakeTimers();

const tellNoAnswer = (about?: string) => showFailure(new RequestError('timeout'), { isChange: true, about });

test.each(['en', 'ar'])('a toast stays as long as its text takes to read (%s)', async language => {
  await TranslationManager.getInstance().changeLanguage(language);
  renderInAuctions(<></>);
  const cases: [() => void, number][] = [
    [() => showToastMessage(undefined, translate('Amount must be greater than current offer')), 3],
    [() => tellNoAnswer(), 6],
    [() => tellNoAnswer('2021 Toyota Camry SE'), 9],
  ];
  const isShown = () => screen.queryByTestId('auction-toast-error') !== null;
  for (const [tell, seconds] of cases) {
    await act(async () => tell());
    await act(async () => jest.advanceTimersByTime(seconds * 1000 - 100));
    expect([seconds, isShown()]).toEqual([seconds, true]);
    await act(async () => jest.advanceTimersByTime(200));
    expect([seconds, isShown()]).toEqual([seconds, false]);
  }
});

test('of what is told while the bidder looks at another app, only a failure waits for the return', async () => {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  const become = (state: AppStateStatus) => act(async () => listeners.forEach(tell => tell(state)));
  renderInAuctions(<></>);
  const shownAtReturn = async (tell: () => void) => {
    await become('background');
    await act(async () => tell());
    await act(async () => jest.advanceTimersByTime(60_000));
    await become('active');
    return screen.queryAllByTestId(/^auction-toast/).map(({ props }) => props.testID);
  };
  expect(await shownAtReturn(() => showSuccess('Your bid is the highest'))).toEqual([]);
  expect(await shownAtReturn(tellNoAnswer)).toEqual(['auction-toast-error']);
});
