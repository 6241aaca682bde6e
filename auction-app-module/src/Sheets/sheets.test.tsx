import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type FakeAnswer, fakeBackOffice } from '../../test/fakeBackOffice';
import { renderInAuctions } from '../../test/renderInAuctions';
import {
  COUNTER_OFFER_BOTTOM_SHEET,
  DELETE_ACCOUNT_BOTTOM_SHEET,
  INPUT_BOTTOM_SHEET,
  MILEAGE_BOTTOM_SHEET,
  MULTI_SELECT_BOTTOM_SHEET,
} from '../Constants/Constants';
import { CustomBottomSheet } from './CustomBottomSheet';

jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const cities = ['Dubai', 'Ajman', 'Sharjah'].map(name => ({ id: name, name }));

test.each<[object, string[], string[][]]>([
  [{}, ['Ajman'], [['Ajman']]],
  [{}, ['Dubai'], [[]]],
  [{ multiSelect: true }, ['Sharjah', 'Dubai', 'Ajman', 'Done'], [['Sharjah', 'Ajman']]],
  [{ valueSelect: false }, ['Ajman'], []],
])('a list sheet %j with Dubai chosen, tapped on %j, reports %j', (mode, taps, expected) => {
  const reports: unknown[] = [];
  const onClose = jest.fn();
  renderInAuctions(
    <CustomBottomSheet
      type={MULTI_SELECT_BOTTOM_SHEET}
      open
      onClose={onClose}
      bottomSheetListing={cities}
      selectedValue={cities.slice(0, 1)}
      onValueSelected={chosen => reports.push(chosen.map(({ id }) => id))}
      {...mode}
    />,
  );
  for (const tap of taps) fireEvent.press(screen.getByText(tap));
  expect(reports).toEqual(expected);
  expect(onClose).toHaveBeenCalledTimes(expected.length);
});

test('a deletion is sent once, and only a successful one closes its sheet', async () => {
  let answer: FakeAnswer;
  const office = fakeBackOffice({ auth: () => answer });
  const onClose = jest.fn();
  renderInAuctions(<CustomBottomSheet type={DELETE_ACCOUNT_BOTTOM_SHEET} open onClose={onClose} />);
  const button = screen.getByTestId('auction-sheet-confirm');

  const failures: [FakeAnswer, string | RegExp][] = [
    [{ status: 422, body: { error: 'You have open bids', errors: ['Other'] } }, 'You have open bids'],
    [{ body: { success: false, message: 'Not today' } }, 'Not today'],
    [{ status: 502 }, /^No answer yet/],
  ];
  for (const [failure, message] of failures) {
    answer = failure;
    fireEvent.press(button);
    fireEvent.press(button);
    await waitFor(() => expect(screen.getByTestId('auction-toast-error')).toHaveTextContent(message));
    await screen.findByText('Delete');
  }
  expect(office.requests).toHaveLength(failures.length);
  expect(onClose).not.toHaveBeenCalled();

  answer = {};
  fireEvent.press(button);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
});

const counterSheet = (others: {
  highestOffer?: number;
  askedPrice?: number;
  negotiationJump?: number;
  onCounter: () => void;
}) => (
  <CustomBottomSheet
    type={COUNTER_OFFER_BOTTOM_SHEET}
    open
    onClose={() => {}}
    highestOffer={88_000}
    sellerExpectation={95_000}
    isSending={false}
    askedPrice={undefined}
    negotiationJump={undefined}
    {...others}
  />
);

test('a counter-offer starts one step above the own highest; no tap that came before the step raises or sends it', async () => {
  const onCounter = jest.fn();
  const { rerender } = renderInAuctions(counterSheet({ onCounter }));
  rerender(counterSheet({ onCounter, negotiationJump: 500 }));
  fireEvent.press(screen.getByTestId('amount-plus'));
  fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
  expect(onCounter).not.toHaveBeenCalled();
  await waitFor(() => {
    fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
    expect(onCounter.mock.calls).toEqual([[88_500]]);
  });
});

test('an amount that was typed before the step is known can be sent at any moment', () => {
  const onCounter = jest.fn();
  const { rerender } = renderInAuctions(counterSheet({ onCounter }));
  fireEvent.changeText(screen.getByTestId('amount'), '90000');
  rerender(counterSheet({ onCounter, negotiationJump: 500 }));
  fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
  expect(onCounter.mock.calls).toEqual([[90_000]]);
});

test('the steps end with what the seller asks, also between two of them', () => {
  const onCounter = jest.fn();
  renderInAuctions(counterSheet({ onCounter, askedPrice: 88_800, negotiationJump: 500 }));
  for (const _ of [1, 2]) fireEvent.press(screen.getByTestId('amount-plus'));
  fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
  expect(onCounter.mock.calls).toEqual([[88_800]]);
});

const TOO_LOW = 'Amount must be greater than current offer';
const TOO_HIGH = 'Amount must not be greater than what the seller asks';

test.each([
  [88_000, 92_500, 88_499, TOO_LOW],
  [88_000, 92_500, 92_500, undefined],
  [88_000, 92_500, 92_501, TOO_HIGH],
  // The seller has made no offer yet.
  [88_000, undefined, 95_000, undefined],
  [88_000, undefined, 950_000, TOO_HIGH],
  // The next step lies above the price. The back office may insist on it.
  [92_200, 92_500, 92_499, TOO_LOW],
  [92_200, 92_500, 92_500, undefined],
  [92_200, 92_500, 92_700, undefined],
  [92_500, 92_500, 92_500, TOO_LOW],
  // That price has been offered: the expectation is the limit, and then the next step.
  [92_500, 92_500, 95_000, undefined],
  [92_500, 92_500, 930_000, TOO_HIGH],
  [95_000, 92_500, 95_500, undefined],
  [95_000, 92_500, 95_501, TOO_HIGH],
])(
  'after %i, where the seller asks %s, a counter-offer of %i is refused with: %s',
  async (highestOffer, askedPrice, amount, refusal) => {
    const onCounter = jest.fn();
    renderInAuctions(counterSheet({ onCounter, highestOffer, askedPrice, negotiationJump: 500 }));
    fireEvent.changeText(screen.getByTestId('amount'), String(amount));
    fireEvent.press(screen.getByTestId('auction-sheet-confirm'));
    expect(onCounter.mock.calls).toEqual(refusal ? [] : [[amount]]);
    if (refusal) expect(await screen.findByTestId('auction-toast-error')).toHaveTextContent(refusal);
  },
);

test.each([
  [MILEAGE_BOTTOM_SHEET, '500,000', { values: [1, 80_000] }],
  [INPUT_BOTTOM_SHEET, '', { selectedValue: '80000' }],
] as const)('%s hands its value back within the filter that it was opened for', (type, shown, value) => {
  const onConfirmPress = jest.fn();
  renderInAuctions(
    <CustomBottomSheet
      type={type}
      open
      onClose={() => {}}
      filterObject={{ key: 'any' }}
      onConfirmPress={onConfirmPress}
    />,
  );
  fireEvent.changeText(screen.getByDisplayValue(shown), '80000');
  fireEvent.press(screen.getByText('Done'));
  expect(onConfirmPress.mock.calls).toEqual([[{ key: 'any', ...value }]]);
});
