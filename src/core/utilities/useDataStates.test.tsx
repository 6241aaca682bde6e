/*
 * Pins when the hook's loader and clean-up run, by logging both across two redraws and an unmount.
 */
import { renderHook } from '@testing-library/react-native';
import { useDataStates } from './useDataStates';

test('loads once for each value of the dependency and cleans up in between', async () => {
  const log: string[] = [];
  const { rerender, unmount } = await renderHook(
    ({ id, enabled }: { id: string; enabled: boolean }) =>
      useDataStates(
        () => log.push(`load ${id}`),
        enabled,
        () => log.push(`clean ${id}`),
        id,
      ),
    { initialProps: { id: 'a', enabled: true } },
  );
  await rerender({ id: 'a', enabled: true });
  // The dependency changes while loading is off: 'clean a' is logged without a 'load b', yet the
  // unmount still logs 'clean b'.
  await rerender({ id: 'b', enabled: false });
  await unmount();
  expect(log).toEqual(['load a', 'clean a', 'clean b']);
});
