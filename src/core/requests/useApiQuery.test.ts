import { waitFor } from '@testing-library/react-native';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { sessionOwner } from '../client';
import { useApiQuery } from './useApiQuery';

const fail = () => Promise.reject(new Error('Network request failed'));

test.each([
  ['is not told again when the next visit loads well', async () => 'new', false],
  ['does not hide that the next visit fails too', fail, true],
])('the failure of an earlier visit %s', async (_, load, isTold) => {
  const { result, rerender, store, queryClient } = renderHookWithProviders(
    (page: string) => useApiQuery({ queryKey: [page], queryFn: page === 'users' ? load : async () => '' }),
    { initialProps: 'home' },
  );
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const queryKey = ['users', sessionOwner()];
  queryClient.setQueryData(queryKey, 'old');
  await queryClient.prefetchQuery({ queryKey, queryFn: fail });

  rerender('users');
  await waitFor(() => expect(result.current.isFetchedAfterMount).toBe(true));
  expect(store.getState().toastState.showToast).toBe(isTold);
});
