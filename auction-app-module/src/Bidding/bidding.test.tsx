import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { spoken } from '#test/spoken';
import { type FakeAnswer, fakeBackOffice, held } from '../../test/fakeBackOffice';
import { fakeRealtime } from '../../test/fakeRealtime';
import { bidder, renderInAuctions } from '../../test/renderInAuctions';
import * as line from '../Realtime/line';
import { beginSession } from '../Session/currentSession';
import { OperationButtons } from '../Sheets/OperationButtons';
import { setTenant } from '../State/tenantState';
import { setUser } from '../State/userState';
import { BidSheets } from './BidSheets';
import { CurrentOfferStateView } from './CurrentOfferStateView';
import { useLiveAuction } from './useLiveAuction';

jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const RUNNING = { id: 7, status: { slug: 'live' }, opening_offer: 600, offer_jump: 50 };
const TAKEN = { body: { success: true } };

function Screen() {
  const { live } = useLiveAuction(7, { isPreferred: true });
  return live ? (
    <>
      <CurrentOfferStateView live={live} />
      <BidSheets live={live} />
    </>
  ) : null;
}

function setUp({
  user = bidder as typeof bidder | null,
  answer = (): FakeAnswer | Promise<FakeAnswer> => TAKEN,
  look = (): FakeAnswer | Promise<FakeAnswer> => ({ body: { auction: RUNNING } }),
} = {}) {
  const { requests } = fakeBackOffice({ 'api/auction/auctions/7/light': look, '': answer });
  const realtime = fakeRealtime();
  const { store } = renderInAuctions(<Screen />, { user });
  const write = (auction: object, mine: object = {}, userId = bidder.id) =>
    act(async () => {
      realtime.write('auctions/7', auction);
      realtime.write(`users/${userId}`, mine);
      for (const [name, value] of Object.entries(mine)) realtime.write(`users/${userId}/${name}`, value);
    });
  const signOn = (next: typeof bidder) => act(async () => void store.dispatch(setUser(next)));
  const allowAutoBids = (is_auto_bid_enabled: boolean) =>
    act(async () => void store.dispatch(setTenant({ configuration: { is_auto_bid_enabled } })));
  return { requests, write, signOn, allowAutoBids };
}

jest.useFakeTimers();

const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
const confirm = () => press('auction-sheet-confirm');

test('the amount moves by steps, never under the offer to beat, and never by itself', async () => {
  const { write, requests } = setUp();
  await write(RUNNING);
  await press('place-bid');
  const moves = [
    ['minus', 650],
    ['plus', 700],
    ['plus', 750],
    ['minus', 700],
  ] as const;
  for (const [key, amount] of moves) {
    await press(`amount-${key}`);
    expect(screen.getByTestId('amount')).toHaveTextContent(`AED ${amount}`);
  }

  await write({ ...RUNNING, highest_bid: 650, highest_offer: { bid_amount: 650, bidder: { id: 1 } } });
  await press('amount-minus');
  await confirm();
  expect(requests.map(({ body }) => body)).toEqual([
    { offer: { bidder_id: bidder.id, bid_amount: 700, auction_id: 7, is_preferred: true } },
  ]);
});

test.each([
  ['takes the new one once the line is there, and no tap that was meant for the old one', 0, 950, 950],
  ['keeps the amount that the bidder has chosen meanwhile', 1, 700, 750],
])('a sheet that was opened on an old price %s', async (_, steps, amount, raised) => {
  const { write, requests } = setUp();
  const isUpToDate = jest.spyOn(line, 'useIsUpToDate').mockReturnValue(false);
  await write(RUNNING);
  await press('place-bid');
  for (let step = 0; step < steps; step++) await press('amount-plus');

  isUpToDate.mockReturnValue(true);
  for (const highest_bid of [900, 1000]) await write({ ...RUNNING, highest_bid });
  expect(screen.getByTestId('amount')).toHaveTextContent(`AED ${amount}`);
  await press('amount-plus');
  expect(screen.getByTestId('amount')).toHaveTextContent(`AED ${raised}`);
  await confirm();
  expect(requests).toHaveLength(steps);
});

test('no tap that was meant for "Place Bid" presses an "Auto Bid" that has just come there', async () => {
  const { write, allowAutoBids } = setUp();
  await allowAutoBids(false);
  await write(RUNNING);
  expect(screen.queryByTestId('finger-guard')).toBeNull();
  await allowAutoBids(true);
  expect(screen.getByTestId('auto-bid')).toBeVisible();
  expect(screen.getByTestId('finger-guard')).toBeVisible();
});

test('one opening sends one bid, and no sheet opens while it is under way', async () => {
  const { answer, release } = held<FakeAnswer>();
  const { write, requests } = setUp({ answer: () => answer });
  await write(RUNNING);
  await press('place-bid');
  // As the keyboard does it, which reaches a sheet that is sliding out.
  const pressAgain = () =>
    act(async () => screen.UNSAFE_getByProps({ confirmText: 'Place Your Bid' }).props.onConfirm(650));
  await confirm();
  await press('auto-bid');
  expect(screen.queryByText('Set Max Bid')).toBeNull();
  await act(async () => release(TAKEN));
  await pressAgain();
  expect(requests).toHaveLength(1);
});

const REFUSED: FakeAnswer = { status: 422, body: { error: 'At least AED 700' } };
const NO_ANSWER = /^No answer yet/;
const MINE = { my_offers: { 7: { bid_amount: 650 } } };

// Who tells of the bid within seconds, what the bidder reads then, and what when a refusal comes late.
test.each<[string, object, FakeAnswer | 'lost' | 'late', string | RegExp | null, string | null]>([
  ['the database, and no answer', MINE, 'lost', null, null],
  ['the database, and a late answer', MINE, 'late', null, null],
  ['nobody', {}, 'lost', NO_ANSWER, null],
  ['nobody, and a late answer', {}, 'late', NO_ANSWER, 'At least AED 700'],
  ['a refusal', {}, REFUSED, 'At least AED 700', null],
])('a bid that was told of by %s', async (_, mine, fate, complaint, lateComplaint) => {
  const { answer, release } = held<FakeAnswer>();
  const { write, requests } = setUp({
    answer: async () => {
      if (fate === 'lost') throw new Error('Connection reset');
      return fate === 'late' ? answer : fate;
    },
  });
  const toast = () => screen.queryByTestId('auction-toast-error');
  await write(RUNNING);
  await press('place-bid');
  await confirm();
  await write(RUNNING, mine);
  if (mine !== MINE) await act(async () => jest.advanceTimersByTimeAsync(fate === REFUSED ? 100 : 4000));
  if (complaint) expect(toast()).toHaveTextContent(complaint);
  else expect(toast()).toBeNull();

  // The bidder can go on, and nothing was sent again.
  await press('auto-bid');
  expect(screen.getByText('Set Max Bid')).toBeVisible();
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);

  await act(async () => jest.advanceTimersByTimeAsync(6000));
  await act(async () => release(REFUSED));
  if (lateComplaint) expect(toast()).toHaveTextContent(lateComplaint);
  else expect(toast()).toBeNull();
});

const PAUSED = { my_auto_bids: { 7: { id: 31, is_active: false, max_bid_amount: 650 } } };

const leading = (bid_amount: number, id = bidder.id): FakeAnswer => ({
  body: { auction: { ...RUNNING, highest_offer: { bid_amount, bidder: { id } } } },
});

// Browsers repeat a request whose connection breaks: what was taken the first time is refused the second time.
test.each<[string, string, object, () => FakeAnswer | Promise<FakeAnswer>, string]>([
  ['place-bid', 'has taken it', {}, () => leading(650), 'Your bid is the highest'],
  ['auto-bid', 'has taken it', {}, () => leading(650), 'Your bid is the highest'],
  ['place-bid', 'knows an older bid of this amount', MINE, () => leading(650), 'At least AED 700'],
  ['auto-bid', 'knows a paused one of this amount', PAUSED, () => leading(600, 1), 'At least AED 700'],
  ['place-bid', 'knows a quicker rival', {}, () => leading(650, 1), 'At least AED 700'],
  ['place-bid', 'cannot say', {}, () => ({ status: 502 }), 'At least AED 700'],
  ['place-bid', 'does not say', {}, () => new Promise(() => {}), 'At least AED 700'],
])('a refused %s where the back office %s', async (opener, _, mine, look, words) => {
  const { write } = setUp({ answer: () => REFUSED, look });
  await write(RUNNING, mine);
  await press(opener);
  await confirm();
  expect(await screen.findByText(words, {}, { timeout: 5000 })).toBeVisible();
});

const bid = async () => {
  await press('place-bid');
  await confirm();
};

test.each([
  ['the next bid has left', 2, bid],
  ['another has signed on', 1, () => beginSession('another')],
])('a look keeps nobody waiting, and nothing is told of it when %s', async (_, sent, goOn) => {
  const answers = [REFUSED, TAKEN];
  const { write, requests } = setUp({ answer: () => answers.shift()!, look: () => new Promise(() => {}) });
  await write(RUNNING);
  await bid();
  await goOn();
  await act(async () => jest.advanceTimersByTimeAsync(4000));
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(sent);
  expect(screen.queryByTestId('auction-toast-error')).toBeNull();
});

test('an automatic bid that shows is switched on or off, whatever became of the answer', async () => {
  const { write, requests } = setUp({ answer: async () => Promise.reject(new Error('Connection reset')) });
  const autoBid = (is_active: boolean) => ({
    my_auto_bids: { 7: { id: 31, is_active, max_bid_amount: 650 } },
  });
  await write(RUNNING);
  await press('auto-bid');
  await confirm();
  await write(RUNNING, autoBid(true));
  await act(async () => jest.advanceTimersByTime(500));
  await press('pause-auto-bid');
  await confirm();
  await write(RUNNING, autoBid(false));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.queryByTestId('auction-toast-error')).toBeNull();
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'PUT']);
});

test.each(['place-bid', 'auto-bid'])('%s refuses a record that gives no amount', async opener => {
  const { write, requests } = setUp();
  await write({ ...RUNNING, offer_jump: undefined });
  await press(opener);
  await confirm();
  expect(screen.getByText("This field can't be empty")).toBeVisible();
  expect(requests).toEqual([]);
});

test('"Turn Off" stays "Turn Off" when the automatic bid is beaten meanwhile', async () => {
  const { write, requests } = setUp();
  const autoBid = (is_active: boolean) => ({
    my_auto_bids: { 7: { id: 31, is_active, max_bid_amount: 900 } },
  });
  await write(RUNNING, autoBid(true));
  await press('pause-auto-bid');
  await write(RUNNING, autoBid(false));
  await confirm();
  expect(requests).toMatchObject([
    {
      method: 'PUT',
      path: expect.stringMatching(/auto_bids\/31$/),
      body: { auto_bid: { is_active: false } },
    },
  ]);
});

test('a user who becomes known late gets the card, and the next user not the open sheet', async () => {
  const { write, signOn } = setUp({ user: null });
  await signOn(bidder);
  await write(RUNNING);
  await press('place-bid');
  expect(screen.getByTestId('bid-sheet')).toBeVisible();

  await signOn({ ...bidder, id: 9 });
  await write(RUNNING, {}, 9);
  expect(screen.getByTestId('place-bid')).toBeVisible();
  expect(screen.queryByTestId('bid-sheet')).toBeNull();
});

test('a typed amount keeps its digits only, and an emptied field starts at one step', async () => {
  function Field() {
    const [amount, setAmount] = useState(9000);
    return (
      <OperationButtons
        inputField
        cardState={RUNNING}
        initialPrice={8000}
        amount={amount}
        onChange={setAmount}
        hasJustChanged={false}
      />
    );
  }
  renderInAuctions(<Field />);
  const field = screen.getByTestId('amount');
  fireEvent.changeText(field, 'AED 9,0005');
  expect(field).toHaveDisplayValue('AED 90,005');
  fireEvent.changeText(field, 'AED ');
  expect(field).toHaveDisplayValue('');
  await press('amount-plus');
  expect(field).toHaveDisplayValue('AED 50');
});

test('Android says which amount a press has led to, and why a bid was refused', async () => {
  const { write } = setUp({ answer: () => ({ status: 422, body: { error: 'At least AED 800' } }) });
  await write(RUNNING);
  await press('place-bid');
  await press('amount-plus');
  expect(spoken()).toContain('AED 700');
  await confirm();
  expect(spoken()).toContain('At least AED 800');
});

test('whoever is outbid hears so under an open bid sheet: the latest price once, later rises seldom, and the end at once', async () => {
  const { write } = setUp();
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const bid = (highest_bid: number, id = 1, status = RUNNING.status) =>
    write(
      { ...RUNNING, status, highest_bid, highest_offer: { bid_amount: highest_bid, bidder: { id } } },
      MINE,
    );
  const news = () => spoken().filter(text => /outbid|ended/.test(text));
  await bid(650, bidder.id);
  await press('place-bid');
  await pass(2);
  expect(news()).toEqual([]);

  for (const price of [700, 750, 800]) await bid(price);
  await pass(1.1);
  expect(news()).toEqual(['You have been outbid. The price is now AED 800.']);
  await pass(5);
  await bid(850);
  await bid(900);
  await pass(5);
  expect(news()).toEqual([]);
  await pass(5);
  expect(news()).toEqual(['You have been outbid. The price is now AED 900.']);

  await bid(900, 1, { slug: 'completed' });
  await pass(1.1);
  expect(news()).toContain('Auction ended\nYour bid was not the highest');
});
