import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { restartApp } from '@sellvane/platform/mirror';
import { recordError, writeCrashLog } from '#/core/services/crashReports';
import { logEvent } from '#/core/services/analyticsSdk';
import { renderWithProviders } from '#test/renderWithProviders';
import { ErrorContent, ErrorHandler } from '.';

const mockLogout = jest.fn((before?: () => void, after?: () => void) => {
  before?.();
  after?.();
});

jest.mock('@sellvane/platform/mirror', () => ({ isRTL: false, restartApp: jest.fn() }));
jest.mock('#/core/services/crashReports');
jest.mock('#/core/services/analyticsSdk');
jest.mock('#/core/session', () => ({ useLogout: () => mockLogout }));

const failure = new Error('Timeout: /place-an-ad/?token=s3cret');

function Broken(): never {
  throw failure;
}

beforeEach(() => {
  jest.clearAllMocks();
  // React tells of every caught failure.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const drawBroken = () =>
  renderWithProviders(
    <>
      <Text>beside</Text>
      <ErrorHandler>
        <Text>within</Text>
        <Broken />
      </ErrorHandler>
    </>,
  );

test('a failure is reported with its stack and without its token, and replaces only what the boundary holds', async () => {
  await drawBroken();
  const [{ message, stack }] = jest.mocked(recordError).mock.lastCall!;
  expect(writeCrashLog).toHaveBeenCalledWith(message);
  expect(message).toContain('Timeout: /place-an-ad/');
  expect(stack).toContain(failure.stack!.split('\n')[1]);
  expect(message + stack).not.toContain('s3cret');
  expect(screen.queryByText('within')).toBeNull();
  screen.getByText('beside');
  screen.getByText('Oops, something went wrong');
});

test('the buttons restart the app and log out before they do', async () => {
  await drawBroken();
  await fireEvent.press(screen.getByText('Try Again'));
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(mockLogout).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('Logout'));
  await act(async () => {});
  expect(logEvent).toHaveBeenCalledWith('log_out', expect.anything());
  expect(restartApp).toHaveBeenCalledTimes(2);
});

test('without its buttons it only tells', async () => {
  renderWithProviders(<ErrorContent isHideActionBtn />);
  screen.getByText('Oops, something went wrong');
  expect(screen.queryByRole('button')).toBeNull();
});
