import { Freeze } from '@sellvane/platform/navigation/Freeze';
import { act } from '@testing-library/react-native';
import { fakeRealtime } from '../../test/fakeRealtime';
import { bidder, renderHookInAuctions, renderInAuctions } from '../../test/renderInAuctions';
import { useAuctionUser } from '../State/hooks';
import { setUser, signedOut } from '../State/userState';
import { auctionNode, myOffersNode, negotiationNode, userDataNode } from './nodes';
import { useLive, useLiveByIds } from './useLive';

test('it listens once the user is known, keeps its last value, and ends with its component', () => {
  const database = fakeRealtime();
  const { result, store, rerender, unmount } = renderHookInAuctions(
    (id: number) => useLive(auctionNode(id)),
    { user: null, initialProps: 1 },
  );
  expect(database.listened()).toEqual([]);

  act(() => void store.dispatch(setUser(bidder)));
  act(() => database.write('auctions/1', { id: '1', highest_bid: '500', inventory: { id: 9 } }));
  const { inventory } = result.current.value!;
  act(() => database.write('auctions/1', { id: 1, highest_bid: 600, inventory: { id: 9 } }));
  act(() => database.write('auctions/1', undefined));
  expect(result.current).toMatchObject({ value: { id: 1, highest_bid: 600 }, isLoading: false });
  expect(result.current.value!.inventory).toBe(inventory);

  rerender(2);
  expect(result.current).toMatchObject({ value: undefined, isLoading: true });
  expect(database.listened()).toEqual(['auctions/2']);
  unmount();
  expect(database.listened()).toEqual([]);
});

test('the last bid that is deleted leaves an empty list', () => {
  const database = fakeRealtime();
  const { result } = renderHookInAuctions(() => useLive(myOffersNode(7)));
  act(() => database.write('users/7/my_offers', { 90401: { bid_amount: 500 } }));
  act(() => database.write('users/7/my_offers', undefined));
  expect(result.current.value).toEqual({});
});

test('a frozen screen stops listening when its user goes, and follows the next one when it is shown', async () => {
  const database = fakeRealtime();
  const Screen = () => {
    useLive(userDataNode(useAuctionUser()?.id));
    return null;
  };
  const screen = (isHidden: boolean) => (
    <Freeze freeze={isHidden}>
      <Screen />
    </Freeze>
  );
  const { store, rerender } = renderInAuctions(screen(false));
  await act(async () => rerender(screen(true)));
  expect(database.listened()).toEqual(['users/4182']);

  await act(async () => store.dispatch(signedOut()));
  await act(async () => store.dispatch(setUser({ id: 5120 })));
  expect(database.listened()).toEqual([]);

  await act(async () => rerender(screen(false)));
  expect(database.listened()).toEqual(['users/5120']);
});

test('of a set of ids, a refused one counts as absent, and a new one leaves the others alone', () => {
  const database = fakeRealtime();
  const { result, rerender } = renderHookInAuctions(
    (ids: (number | undefined)[]) => useLiveByIds(ids, negotiationNode),
    { initialProps: [1, 2, 2, undefined, NaN] },
  );
  act(() => database.write('negotiations/1', { id: 1 }));
  expect(result.current.isLoading).toBe(true);
  act(() => database.refuse('negotiations/2'));
  expect(result.current.isLoading).toBe(false);

  rerender([1, 3]);
  expect(result.current.values).toEqual({ 1: { id: 1 } });
  expect(database.listened()).toEqual(['negotiations/1', 'negotiations/3']);
});
