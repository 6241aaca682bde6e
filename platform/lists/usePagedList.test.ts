import { act, renderHook, waitFor } from '@testing-library/react-native';
import { newStarts } from '../navigation/newStarts';
import { usePagedList } from './usePagedList';

test('after a long absence a list brings what is new, and shows the former rows until then', async () => {
  let answer = (_rows: string[]) => {};
  const fetchPage = () =>
    new Promise<{ rows: string[] }>(resolve => {
      answer = rows => resolve({ rows });
    });
  const { result } = renderHook(() => usePagedList({ fetchPage, keyOf: (row: string) => row }, null));
  await act(async () => answer(['old']));

  newStarts.expectWorkElsewhere();
  newStarts.leave();
  await act(async () => newStarts.comeBack());
  expect(result.current.rows).toEqual(['old']);
  await act(async () => answer(['new', 'old']));
  await waitFor(() => expect(result.current.rows).toEqual(['new', 'old']));
});
