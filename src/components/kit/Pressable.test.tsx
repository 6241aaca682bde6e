import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#test/renderWithProviders';
import { Pressable } from '.';

const measuredAt = (x: number, y: number) => ({
  measure: (answer: (...place: number[]) => void) => answer(0, 0, 40, 40, x, y),
});

test.each([
  ['stirs on a button', 100, 6, true],
  ['slides off a button', 100, 80, false],
  ['stirs on a button that is drawn elsewhere than measured', 400, 6, true],
  ['slides off a button that is drawn elsewhere than measured', 400, 80, false],
])('a finger that %s', async (_, place, way, isPress) => {
  const onPress = jest.fn();
  await renderWithProviders(<Pressable testID="button" onPress={onPress} />);
  const touch = (name: string, pageY: number) =>
    fireEvent(screen.getByTestId('button'), name, {
      currentTarget: measuredAt(100, place),
      nativeEvent: { pageX: 120, pageY },
      persist: jest.fn(),
    });
  await touch('responderGrant', 120);
  for (const sign of [1, -1]) await touch('responderMove', 120 + sign * way);
  await touch('responderRelease', 120 - way);
  expect(onPress).toHaveBeenCalledTimes(isPress ? 1 : 0);
});
