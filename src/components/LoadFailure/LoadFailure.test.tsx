import { act, fireEvent, screen } from '@testing-library/react-native';
import { ErrorContent } from '#/components/ErrorHandler/ErrorContent';
import { Toast } from '#/components/Toast';
import { updateToastState } from '#/core/state/toastState';
import { renderWithProviders } from '#test/renderWithProviders';
import { LoadFailure } from '.';

test.each([
  ['load-again-btn', <LoadFailure />],
  ['error-try-again-btn', <ErrorContent onTryAgain={() => {}} />],
])('the toast of a failure does not outlast the next try (%s)', async (button, failed) => {
  jest.useFakeTimers();
  const { store } = renderWithProviders(
    <>
      <Toast />
      {failed}
    </>,
  );
  const failure = { showToast: true, toastType: 'error', toastMsg: 'It failed' } as const;
  await act(async () => void store.dispatch(updateToastState(failure)));
  screen.getByText('It failed');
  await fireEvent.press(screen.getByTestId(button));
  expect(screen.queryByText('It failed')).toBeNull();
});
