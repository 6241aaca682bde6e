import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { fakeMarketplace, signInDealer } from '#/core/client/fakeMarketplace';
import { listingState, setIsRefreshDetails, updateListing } from '#/features/listings';
import { useListingDetails } from './useListingDetails';

type Navigation = ComponentProps<typeof NavigationContext>['value'];

async function openPage(listing_uuid = 'a-1') {
  await signInDealer();
  const { calls } = fakeMarketplace();
  const store = configureStore({ reducer: { listingState } });
  const close = jest.fn();
  let isFocused = true;
  let onFocus = () => {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      onFocus = listener;
      return () => {};
    },
  } as unknown as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={navigation}>{children}</NavigationContext>
    </Provider>
  );
  const { result } = await renderHook(() => useListingDetails({ listing_uuid, close }), { wrapper });
  return {
    store,
    calls,
    close,
    page: () => result.current,
    async answer(status: number, body: object) {
      await act(async () => calls.at(-1)!.answer(status, body));
    },
    async leaveOrReturn() {
      isFocused = !isFocused;
      if (isFocused) await act(async () => onFocus());
    },
  };
}

const live = { id: 'a-1', legacy_id: 1, status: 'live' };

test('a page follows what the product flows make of its listing, and loads it again on demand, once at a time', async () => {
  const { store, calls, page, answer } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await act(async () => store.dispatch(setIsRefreshDetails(true)));
  expect(calls).toHaveLength(1);
  await answer(200, live);
  expect(page()).toMatchObject({ isLoading: false, listing: live, details: live });

  const change = { id: 'a-1', is_premium: true };
  await act(async () => store.dispatch(updateListing({ operation: 'updated', listing: change })));
  expect(page().listing).toEqual({ ...live, ...change });

  await act(async () => store.dispatch(setIsRefreshDetails(true)));
  await waitFor(() => expect(calls).toHaveLength(2));
  expect(page()).toMatchObject({ isLoading: true, listing: change, details: undefined });
  expect(store.getState().listingState.isRefreshDetails).toBe(false);
  await answer(200, live);
  expect(page().listing).toEqual(live);
});

test('a failure closes the page; while another screen lies above, it waits and loads again', async () => {
  const { calls, close, page, answer, leaveOrReturn } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await leaveOrReturn();
  await answer(500, { detail: 'Server error' });
  expect(close).not.toHaveBeenCalled();

  await leaveOrReturn();
  await waitFor(() => expect(calls).toHaveLength(2));
  await answer(500, { detail: 'Server error' });
  expect(close).toHaveBeenCalledTimes(1);
  expect(page().listing).toBeUndefined();
});

test('a link to anything but a listing asks for nothing', async () => {
  const { calls, close } = await openPage('../../v1/remove-account/#');
  expect(close).toHaveBeenCalledTimes(1);
  expect(calls).toHaveLength(0);
});
