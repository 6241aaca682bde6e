/*
 * Checks how Select reports a choice, what its trigger is called and when its list closes. The
 * tests run on fake timers, and pressOption moves them on after a press, so that the sheet has
 * finished leaving before its options are looked for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Select } from './Select';

/**
 * Given metrics at the start, the provider draws its children without waiting for a native
 * measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

const options = [
  { value: 'audi', label: 'Audi' },
  { value: 'kia', label: 'Kia' },
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressOption = async (name: string) => {
  await fireEvent.press(screen.getByRole('combobox'));
  await fireEvent.press(screen.getByText(name));
  await act(() => jest.runAllTimers());
};

test('a choice is reported and closes the list; several choices leave it open', async () => {
  const onSelect = jest.fn();
  await render(<Select options={options} selected="audi" onSelect={onSelect} />, { wrapper });
  expect(screen.getByRole('combobox')).toHaveAccessibleName('Audi');

  await pressOption('Kia');
  expect(onSelect).toHaveBeenCalledWith('kia');
  // The selected value is still Audi, since nothing passed in the new one, so neither the trigger
  // nor a closed list shows Kia.
  expect(screen.queryByText('Kia')).toBeNull();

  await screen.rerender(<Select options={options} selected={['audi', 'kia']} onSelect={onSelect} />);
  expect(screen.getByRole('combobox')).toHaveAccessibleName('Audi, Kia');

  await pressOption('Audi');
  // Audi was already chosen, yet its press is reported in the same way.
  expect(onSelect).toHaveBeenLastCalledWith('audi');
  expect(screen.getByText('Kia')).toBeOnTheScreen();
});

test('a disabled select does not open', async () => {
  await render(<Select isDisabled options={options} placeholder="Make" onSelect={jest.fn()} />);
  await fireEvent.press(screen.getByRole('combobox'));
  expect(screen.queryByText('Kia')).toBeNull();
});
