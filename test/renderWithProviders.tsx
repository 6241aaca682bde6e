import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement, Ref } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '#/app/store';
import { KitProvider } from '#/components/kit';
import type { AuthState } from '#/features/session';

export { createStore };

interface Surroundings {
  /** One that the test has filled; else a new one. */
  store?: ReturnType<typeof createStore>;
  /** For a new store: how the session differs from a guest's. */
  auth?: Partial<AuthState>;
  navigation?: Ref<NavigationContainerRef<ParamListBase>>;
}

/** The dealer's details and package are known, as they are together in the app. */
const KNOWN: Partial<AuthState> = { userInfo: { info: { accounts: {} } } };

const storeWith = (auth?: Partial<AuthState>) =>
  createStore({ authState: { ...createStore().getState().authState, ...KNOWN, ...auth } });

function surround({ auth, store = storeWith(auth), navigation }: Surroundings) {
  // A cache that tidies up later would keep the test waiting.
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigation}>
          <KitProvider colorMode="light">{children}</KitProvider>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>
  );
  return { store, queryClient, wrapper };
}

/** Draws an element within all that the app puts around its screens. */
export function renderWithProviders(element: ReactElement, surroundings: Surroundings = {}) {
  const { wrapper, ...app } = surround(surroundings);
  return { ...render(element, { wrapper }), ...app };
}

export function renderHookWithProviders<Result, Props>(
  useHook: (props: Props) => Result,
  { initialProps, ...surroundings }: Surroundings & { initialProps?: Props } = {},
) {
  const { wrapper, ...app } = surround(surroundings);
  return { ...renderHook(useHook, { wrapper, initialProps }), ...app };
}
