import { restartApp } from '@sellvane/platform/mirror';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { logEvent } from '#/core/services/analyticsSdk';
import { recordError, writeCrashLog } from '#/core/services/crashReports';
import { renderWithProviders } from '#test/renderWithProviders';
import { ErrorHandler } from '.';

const mockLogout = jest.fn((before?: () => void, after?: () => void) => {
  before?.();
  after?.();
});

jest.mock('@sellvane/platform/mirror', () => ({ isRTL: false, restartApp: jest.fn() }));
jest.mock('#/core/services/crashReports');
jest.mock('#/core/services/analyticsSdk');
jest.mock('#/core/session', () => ({ useLogout: () => mockLogout }));

const failure = new Error('Timeout: /place-an-ad/?token=s3cret');

let isBroken: boolean;
function Broken() {
  if (isBroken) throw failure;
  return <Text>whole again</Text>;
}

beforeEach(() => {
  jest.clearAllMocks();
  isBroken = true;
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

test('the buttons draw the content anew, and log out before they restart the app', async () => {
  await drawBroken();
  isBroken = false;
  await fireEvent.press(screen.getByText('Try Again'));
  screen.getByText('whole again');
  expect(restartApp).not.toHaveBeenCalled();

  isBroken = true;
  await drawBroken();
  await fireEvent.press(screen.getByText('Logout'));
  await act(async () => {});
  expect(mockLogout).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith('log_out', expect.anything());
  expect(restartApp).toHaveBeenCalledTimes(1);
});
