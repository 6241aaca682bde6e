import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { SlidingSheet } from '../overlay/SlidingSheet';
import { SLIDE_DURATION } from '../overlay/useSheetSlide';
import { usePickFromSheet } from './usePickFromSheet';

jest.mock('../device', () => ({ isIOS: true, isDrawnByBrowser: false }));
jest.useFakeTimers();

const isSheetThere = () => screen.queryByTestId('gallery') !== null;

function Papers({ choose }: { choose: () => Promise<boolean> }) {
  const [isOpen, setOpen] = useState(true);
  const [pick, isAside] = usePickFromSheet(async () => {
    if (await choose()) setOpen(false);
  });
  return (
    <SlidingSheet open={isOpen && !isAside} onClose={jest.fn()} handle={null} backdropColor="black">
      <Pressable testID="gallery" onPress={() => void pick()} />
    </SlidingSheet>
  );
}

test('on an iPhone a picker opens once its sheet has gone, which comes back when nothing was picked', async () => {
  const choose = jest.fn<Promise<boolean>, []>();
  await render(<Papers choose={choose} />);
  for (const isPicked of [false, true]) {
    const isInTheWay: boolean[] = [];
    choose.mockImplementationOnce(async () => {
      isInTheWay.push(isSheetThere());
      return isPicked;
    });
    await fireEvent.press(screen.getByTestId('gallery'));
    expect(isInTheWay).toEqual([]);
    await act(() => jest.advanceTimersByTimeAsync(SLIDE_DURATION));
    await act(() => jest.advanceTimersByTimeAsync(SLIDE_DURATION));
    expect(isInTheWay).toEqual([false]);
    expect(isSheetThere()).toBe(!isPicked);
  }
});
