import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInAuctions } from '../../test/renderInAuctions';
import { NegotiationOfferBottomSheet } from './NegotiationOfferBottomSheet';

afterEach(() => jest.useRealTimers());

test('the second tap of the double tap that opened the sheet accepts nothing', () => {
  jest.useFakeTimers();
  const onConfirm = jest.fn();
  renderInAuctions(
    <NegotiationOfferBottomSheet
      mainHeading="Accept Offer"
      description="Sure?"
      isSending={false}
      onConfirm={onConfirm}
      closeBottomSheet={jest.fn()}
    />,
  );
  const tapAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
  };

  tapAfter(250);
  expect(onConfirm).not.toHaveBeenCalled();
  tapAfter(500);
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
