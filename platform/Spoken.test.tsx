import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Spoken } from './Spoken';

jest.mock('./device', () => ({ isIOS: true }));
jest.useFakeTimers();

test('iOS is told the words: an error as it shows, and of an amount that is raised only where it comes to rest', async () => {
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const form = (amount: string, error?: string) => (
    <>
      <Spoken isStatus text={amount}>
        <Text>{amount}</Text>
      </Spoken>
      {error ? (
        <Spoken text={error}>
          <Text>{error}</Text>
        </Spoken>
      ) : null}
    </>
  );
  const { rerender } = render(form('600'));
  await pass(1000);
  for (const amount of ['650', '700', '750']) {
    rerender(form(amount));
    await pass(200);
  }
  await pass(1000);
  rerender(form('750', 'Too low'));
  await pass(1000);
  rerender(form('750', 'Too low'));
  await pass(1000);
  // Behind what is being said: VoiceOver drops an announcement that comes between.
  expect(tell.mock.calls).toEqual([
    ['750', { queue: true }],
    ['Too low', { queue: true }],
  ]);
});
