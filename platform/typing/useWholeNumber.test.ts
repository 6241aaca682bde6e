import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { useWholeNumber } from './useWholeNumber';

const useAmount = () => {
  const [amount, setAmount] = useState(0);
  const written = amount ? `AED ${amount.toLocaleString('en')}` : '';
  return { amount, setAmount, ...useWholeNumber(written, digits => setAmount(Number(digits))) };
};

test.each([
  ['٩٢٬٥٠٠٫٠٠', 92_500, 'AED 92,500.00'],
  ['۹۲۵۰۰', 92_500, 'AED 92,500'],
  ['92,500.5 AED', 92_500, 'AED 92,500.5'],
  ['Dhs.92,500.00', 92_500, 'AED 92,500.00'],
  ['AED 9x2,500', 92_500, 'AED 92,500'],
  ['AED .50', 0, '.50'],
  ['', 0, ''],
  ['1234567890123', 0, ''],
])('"%s" is %d, and shows as "%s"', (typed, amount, shown) => {
  const { result } = renderHook(useAmount);
  act(() => result.current.onChangeText(typed));
  expect(result.current).toMatchObject({ amount, value: shown });
});

test('a fraction that is typed sign by sign makes nothing larger, and goes with the next amount or the focus', () => {
  const { result } = renderHook(useAmount);
  const type = (keys: string) =>
    [...keys].forEach(key => act(() => result.current.onChangeText(result.current.value + key)));
  type('٩٢٥٠٠٫٥٠');
  expect(result.current).toMatchObject({ amount: 92_500, value: 'AED 92,500.50' });
  act(() => result.current.setAmount(93_000));
  expect(result.current.value).toBe('AED 93,000');
  type('.5');
  act(() => result.current.onBlur());
  expect(result.current.value).toBe('AED 93,000');
});
