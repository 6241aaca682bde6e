import { RequestError } from '@sellvane/platform/requests/RequestError';
import { act, screen } from '@testing-library/react-native';
import { renderInAuctions } from '../../test/renderInAuctions';
import { translate } from '../Translations/translate';
import { TranslationManager } from '../Translations/TranslationManager';
import { showFailure, showToastMessage } from './showToastMessage';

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
