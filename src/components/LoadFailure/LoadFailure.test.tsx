import { act, fireEvent, screen } from '@testing-library/react-native';
import { Toast } from '#/components/Toast';
import { updateToastState } from '#/core/state/toastState';
import { renderWithProviders } from '#test/renderWithProviders';
import { LoadFailure } from '.';

test('the toast of a failure does not outlast the next try', async () => {
  jest.useFakeTimers();
  const { store } = renderWithProviders(
    <>
      <Toast />
      <LoadFailure />
    </>,
  );
  const failure = { showToast: true, toastType: 'error', toastMsg: 'It failed' } as const;
  await act(async () => void store.dispatch(updateToastState(failure)));
  screen.getByText('It failed');
  await fireEvent.press(screen.getByTestId('load-again-btn'));
  expect(screen.queryByText('It failed')).toBeNull();
});
