/*
 * Surrounds what a test renders with a store, a query client, navigation and toasts, all made anew
 * for each call. Both exported functions go through `surround` and add the store to what the
 * testing library returns, so that a test can dispatch to it or read from it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { GROUND } from '@sellvane/platform/overlay/layers';
import { Toasts } from '@sellvane/platform/overlay/toasts';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { auctionReducers, type AuctionUser } from '../src/State/AuctionStore';
import { setTenant } from '../src/State/tenantState';
import { setUser } from '../src/State/userState';

export const bidder: AuctionUser = {
  id: 4182,
  email: 'khalid@alnoor.example',
  isActive: true,
  groups: [{ id: 3 }],
};

interface Surroundings {
  /** Null: nobody is signed on yet. */
  user?: AuctionUser | null;
}

/**
 * The default applies only when `user` is left out; null goes through to the store.
 */
function surround({ user = bidder }: Surroundings) {
  const store = configureStore({ reducer: auctionReducers });
  // User and tenant are in the store before anything is drawn, so the first render already sees
  // them.
  store.dispatch(setUser(user));
  store.dispatch(
    setTenant({ country: { currency_code: 'AED' }, configuration: { is_auto_bid_enabled: true } }),
  );
  // Made outside the wrapper, so that a rerender keeps its cache while the next call starts with
  // an empty one.
  const queryClient = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>{children}</NavigationContainer>
        <Toasts layer={GROUND} />
      </QueryClientProvider>
    </Provider>
  );
  return { store, wrapper };
}

/** Draws an element within what the host puts around the module's screens, toasts included. */
export function renderInAuctions(element: ReactElement, surroundings: Surroundings = {}) {
  const { store, wrapper } = surround(surroundings);
  return { ...render(element, { wrapper }), store };
}

export function renderHookInAuctions<Result, Props>(
  useHook: (props: Props) => Result,
  { initialProps, ...surroundings }: Surroundings & { initialProps?: Props } = {},
) {
  // `initialProps` has been taken out of the surroundings, as it belongs to the hook.
  const { store, wrapper } = surround(surroundings);
  return { ...renderHook(useHook, { wrapper, initialProps }), store };
}
