import { act, screen, within } from '@testing-library/react-native';
import { type FakeAnswer, fakeBackOffice, held } from '../../../test/fakeBackOffice';
import { fakeRealtime } from '../../../test/fakeRealtime';
import { renderInAuctions } from '../../../test/renderInAuctions';
import * as realtime from '../../Realtime/listen';
import { Colors } from '../../Theme/Colors';
import { AllAuctions } from './AllAuctions';

const NOW = 1_800_000_000;

const auction = (id: number, own?: object) => ({
  id,
  status: { slug: 'live' },
  group_ids: [3],
  end_time_in_seconds: NOW + 3600,
  opening_offer: id * 10_000,
  ...own,
});

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function showLive(auctions: { id: number }[]) {
  const database = fakeRealtime();
  const children = jest.spyOn(realtime, 'listenToChildren').mockReturnValue(() => {});
  const setListingCount = jest.fn();
  renderInAuctions(
    <AllAuctions tabStatus="live" index={0} setListingCount={setListingCount} onStarPress={jest.fn()} />,
  );
  const [, onChild, onComplete] = children.mock.calls[0]!;
  for (const record of auctions) onChild(String(record.id), record);
  act(onComplete);
  return { database, setListingCount };
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** A screen reader gets the time in words. */
const HIDDEN = { includeHiddenElements: true };

test('digits turn red under five minutes, and auctions run out even where no card is drawn', async () => {
  const endingSoon = { end_time_in_seconds: NOW + 301 };
  const many = Array.from({ length: 60 }, (_, index) => auction(index + 2));
  const { setListingCount } = showLive([auction(1, endingSoon), ...many, auction(99, endingSoon)]);
  const first = () => within(screen.getByTestId('auction-card-1'));

  await pass(1);
  expect(first().getByText('05', HIDDEN)).toHaveStyle({ color: Colors.blackShade });
  await pass(1);
  expect(first().getByText('59', HIDDEN)).toHaveStyle({ color: Colors.appRed });
  expect(screen.queryByTestId('auction-card-99')).toBeNull();
  expect(setListingCount).toHaveBeenLastCalledWith(62);

  await pass(299);
  expect(screen.queryByTestId('auction-card-1')).toBeNull();
  expect(setListingCount).toHaveBeenLastCalledWith(60);
});

test('whoever holds the highest offer leads, whatever the own bids say', () => {
  const heldBy = (id: number) => ({ highest_bid: 50_000, highest_offer: { bidder: { id } } });
  const { database } = showLive([
    auction(1, heldBy(4182)),
    auction(2, heldBy(5120)),
    auction(3, heldBy(4182)),
  ]);
  const [same, earlier] = [{ bid_amount: 50_000 }, { bid_amount: 49_000 }];
  act(() => database.write('users/4182/my_offers', { 1: same, 2: same, 3: earlier }));

  expect(within(screen.getByTestId('auction-card-1')).getByTestId('price-leading')).toBeVisible();
  expect(within(screen.getByTestId('auction-card-2')).getByTestId('price-outbid')).toBeVisible();
  expect(within(screen.getByTestId('auction-card-3')).getByTestId('price-leading')).toBeVisible();
});

test('the stars follow the preferences, and stay while those load again and when that fails', async () => {
  const preferences = [{ id: 1, min_price: 15_000, max_price: 25_000 }];
  const second = held<FakeAnswer>();
  const answers = [{ body: { user: { id: 4182, preferences } } }, second.answer];
  fakeBackOffice({ '': () => answers.shift()! });
  const { database } = showLive([auction(1), auction(2)]);
  const hasStar = (id: number) =>
    within(screen.getByTestId(`auction-card-${id}`)).queryByTestId('auction-star') !== null;

  for (const step of [
    () => database.write('users/4182/preference_updated_at', 'Monday'),
    () => database.write('users/4182/preference_updated_at', 'Tuesday'),
    () => second.release({ status: 500 }),
  ]) {
    act(step);
    await pass(1);
    expect([1, 2].map(hasStar)).toEqual([false, true]);
  }
  expect(answers).toEqual([]);
  expect(screen.queryByTestId('auction-toast-error')).toBeNull();
});
