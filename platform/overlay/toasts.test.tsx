import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Spoken } from '../Spoken';
import { GROUND } from './layers';
import { Overlay } from './Overlay';
import { Toasts, toasts } from './toasts';

jest.useFakeTimers();

const App = ({ hasSheet }: { hasSheet: boolean }) => (
  <>
    <Overlay isOpen={hasSheet}>
      <View testID="sheet" />
    </Overlay>
    <Toasts layer={GROUND} />
  </>
);

/** Whether the toast slides into its place. */
const slidesIn = () =>
  screen.UNSAFE_getAllByType(Animated.View).some(({ props }) => (props as { entering?: unknown }).entering);

test('a toast slides in once, though it moves on when the sheet that it came over has closed', async () => {
  await render(<App hasSheet />);
  await act(async () => void toasts.show({ text: 'Bid placed', render: () => <Text>Bid placed</Text> }));
  expect(screen.getByText('Bid placed')).toBeVisible();
  expect(slidesIn()).toBe(true);
  // Android says nothing of what is transparent, and hears of the end of that only around it.
  expect(screen.UNSAFE_getByType(Spoken).findAllByType(Animated.View)).toHaveLength(1);

  await screen.rerender(<App hasSheet={false} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId('sheet')).toBeNull();
  expect(screen.getByText('Bid placed')).toBeVisible();
  expect(slidesIn()).toBe(false);
});
