import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import { getNetworkState } from './networkState';

jest.useFakeTimers();

const unknown = { type: 'unknown', isConnected: false } as NetInfoState;

test.each([
  ['wifi', 300],
  ['none', 300],
  ['unknown', 1000],
])('a phone that was just started says "%s" after %i ms', async (type, time) => {
  jest.mocked(fetch).mockResolvedValue(unknown);
  jest.mocked(addEventListener).mockImplementation(tell => {
    tell(unknown);
    setTimeout(() => tell({ ...unknown, type } as NetInfoState), 300);
    return jest.fn();
  });
  const answered = jest.fn();
  void getNetworkState().then(answered);
  await jest.advanceTimersByTimeAsync(time - 1);
  expect(answered).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ type }));
});
