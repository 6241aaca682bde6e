/*
 * Drives a read against two changes that the test ends by hand, then against a third that nobody
 * ends.
 */
import { changesFirst } from './changesFirst';

test('what is read waits for every change under way, for a failed one too, and not for ever', async () => {
  jest.useFakeTimers();
  const { read, change } = changesFirst();
  const steps: string[] = [];
  const look = (step: string) => read(async () => void steps.push(step));
  const endings: ((failure?: Error) => void)[] = [];
  const make = () =>
    change(
      () => new Promise<void>((done, fail) => endings.push(failure => (failure ? fail(failure) : done()))),
    );

  await look('at rest');
  const [first, second] = [make(), make()];
  void look('after both');
  // The second change fails while the first is still open, so a second later the read must still
  // be held back.
  endings[1]!(new Error('Refused'));
  await expect(second).rejects.toThrow('Refused');
  await jest.advanceTimersByTimeAsync(1000);
  expect(steps).toEqual(['at rest']);
  endings[0]!();
  await first;
  await jest.advanceTimersByTimeAsync(0);
  expect(steps).toEqual(['at rest', 'after both']);

  void make();
  void look('without an answer');
  // After 20 000 ms an unanswered change stops holding reads back.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(steps).toHaveLength(3);
});
