import { act, waitFor } from '@testing-library/react-native';
import { bidder, renderHookInAuctions } from '../../test/renderInAuctions';
import { setUser } from '../State/userState';
import { useAuctionQuery } from './useAuctionQuery';

test('a read waits for its user, and shows nothing of one user to the next', async () => {
  const request = jest.fn(async ({ id }: { id: number }) => `bookings of ${id}`);
  const { result, store } = renderHookInAuctions(() => useAuctionQuery(['bookings'], request).data, {
    user: null,
  });
  expect(request).not.toHaveBeenCalled();

  act(() => void store.dispatch(setUser(bidder)));
  await waitFor(() => expect(result.current).toBe('bookings of 4182'));
  act(() => void store.dispatch(setUser({ id: 5120 })));
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toBe('bookings of 5120'));
});
