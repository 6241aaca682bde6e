import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook, waitFor } from '@testing-library/react-native';
import { I18nManager } from 'react-native';
import { translate } from '#/core/texts';
import { useReadiness } from './useReadiness';

test('an update keeps the language that an earlier version stored elsewhere', async () => {
  await AsyncStorage.setItem('@appLanguage', 'ar');
  const forceRTL = jest.spyOn(I18nManager, 'forceRTL');
  const { result } = renderHook(useReadiness);
  await waitFor(() => expect(result.current).toBe(true));
  expect(translate('login')).toBe('تسجيل الدخول');
  expect(forceRTL.mock.calls).toEqual([[true]]);
});
