/*
 * Draws three widgets within the module's providers and checks what a user would notice of them:
 * the text of the price box, the digits and the finish of the countdown, and the indexes that the
 * tabs report.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppState } from 'react-native';
import { renderInAuctions } from '../../test/renderInAuctions';
import { BidPriceCard } from './BidPriceCard';
import { CustomCountDownTimer } from './CustomCountDownTimer';
import { CustomTabs } from './CustomTabs';

// Real timers come back even when an expectation fails halfway through a test that faked them.
afterEach(() => jest.useRealTimers());

// Each row holds the ending of the expected test id, the props laid over the common ones, and the
// whole text. The opening offer of 42,000 shows only where the highest bid is 0.
test.each<[string, Partial<ComponentProps<typeof BidPriceCard>>, string]>([
  ['neutral', { highestBid: 0 }, 'Current BidAED 42,000'],
  [
    'leading',
    { highestBid: 47_500, myBidAmount: 47_000, position: 'leading' },
    'Highest Bid (My Bid)AED 47,500',
  ],
  [
    'outbid',
    { highestBid: 61_000, myBidAmount: 60_000, position: 'outbid' },
    'Current BidAED 61,000My Bid: AED 60,000',
  ],
  ['booked', { highestBid: 61_000, bookingCard: true, itemAmount: 98_800 }, 'Booking AmountAED 98,800'],
])('the price box is %s for %j', (position, inputs, text) => {
  renderInAuctions(<BidPriceCard currencyCode="AED" openingOffer={42_000} {...inputs} />);
  expect(screen.getByTestId(`price-${position}`)).toHaveTextContent(text);
});

test('a countdown follows the time of day, finishes once, and starts again when the auction is extended', () => {
  // The clock starts 300 ms past a full second, so the first change of digits is due after 700 ms.
  jest.useFakeTimers({ now: 1_000_300 });
  const onFinish = jest.fn();
  const countdown = (endsAt: number) => <CustomCountDownTimer endsAt={endsAt} onFinish={onFinish} />;
  const shown = () =>
    screen
      .getAllByText(/^\d+$/, { includeHiddenElements: true })
      .map(digits => digits.props.children)
      .join(':');
  // `endsAt` counts in seconds. 90,060 seconds are 1 day, 1 hour and 1 minute; the 90,059.7 that
  // are left at the start show rounded up.
  const { rerender } = renderInAuctions(countdown(1000 + 90_060));
  expect(shown()).toBe('01:01:01:00');
  act(() => jest.advanceTimersByTime(700));
  expect(shown()).toBe('01:01:00:59');
  expect(screen.getByTestId('countdown')).toHaveAccessibleName('1 Days 1 Hours');

  // The phone has slept.
  jest.setSystemTime(100_000_000);
  // Setting the system time fires no timer, so the listener that was registered last is called by
  // hand, as on a return to the app.
  act(() => jest.mocked(AppState.addEventListener).mock.lastCall![1]('active'));
  act(() => jest.advanceTimersByTime(3000));
  // Second 100,000 lies past the end at 91,060. The three further seconds show that `onFinish` is
  // not called again.
  expect([shown(), onFinish.mock.calls.length]).toEqual(['00:00:00:00', 1]);

  // The clock now stands at 100,003 seconds, which leaves 2 until the new end.
  rerender(countdown(100_005));
  expect(shown()).toBe('00:00:00:02');
  act(() => jest.advanceTimersByTime(2000));
  expect(onFinish).toHaveBeenCalledTimes(2);
});

test('the chosen tab outlasts new titles, and gives way when the opener names another', () => {
  const onIndexChanged = jest.fn();
  const tabs = (count: number, selectedIndex: number) => (
    <CustomTabs
      routesObject={[
        { key: 'live', title: `Live (${count})` },
        { key: 'upcoming', title: 'Upcoming' },
        { key: 'ended', title: 'Ended' },
      ]}
      sceneObject={{ live: null, upcoming: null, ended: null }}
      selectedIndex={selectedIndex}
      onIndexChanged={onIndexChanged}
    />
  );
  const { rerender } = renderInAuctions(tabs(1, 0));
  fireEvent.press(screen.getByText('Upcoming'));
  rerender(tabs(2, 0));
  rerender(tabs(2, 2));
  // The first index is reported at the start, 1 by the press and 2 by the opener. The new title
  // with an unchanged `selectedIndex` reports nothing.
  expect(onIndexChanged.mock.calls.flat()).toEqual([0, 1, 2]);
});
