import AsyncStorage from '@react-native-async-storage/async-storage';
import { restartApp } from '@sellvane/platform/mirror';
import { act } from '@testing-library/react-native';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { useSwitchLanguage } from './useSwitchLanguage';

jest.mock('@sellvane/platform/mirror', () => ({
  isRTL: false,
  forceLayoutDirection: jest.fn(),
  restartApp: jest.fn(),
}));

test("the restart waits until the auctions' language is stored", async () => {
  let finishWriting = () => {};
  jest.mocked(AsyncStorage.setItem).mockReturnValueOnce(new Promise(resolve => (finishWriting = resolve)));
  const { result } = renderHookWithProviders(useSwitchLanguage);

  await act(async () => void result.current('ar', false));
  expect(restartApp).not.toHaveBeenCalled();
  await act(async () => finishWriting());
  expect(restartApp).toHaveBeenCalledTimes(1);
});
