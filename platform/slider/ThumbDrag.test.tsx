/*
 * Sends state changes as the gesture library's native side would, and checks which callbacks
 * follow and in which order.
 */
import { render } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { ThumbDrag } from './ThumbDrag';

const { UNDETERMINED, BEGAN, ACTIVE, END, FAILED, CANCELLED } = State;

test.each([
  ['a drag ends', [UNDETERMINED, BEGAN, ACTIVE, END], ['start', 'move', 'end']],
  ['a browser scrolls', [UNDETERMINED, BEGAN, ACTIVE, CANCELLED], ['start', 'move', 'cancel']],
  // The gesture library begins anew as soon as it loses the finger.
  [
    'a call interrupts an iPhone',
    [UNDETERMINED, BEGAN, ACTIVE, UNDETERMINED, CANCELLED],
    ['start', 'move', 'cancel'],
  ],
  ['a finger only taps', [UNDETERMINED, BEGAN, FAILED], []],
])('%s', async (_, states, expected) => {
  const heard: string[] = [];
  const hear = (what: string) => () => void heard.push(what);
  await render(
    <ThumbDrag onStart={hear('start')} onMove={hear('move')} onEnd={hear('end')} onCancel={hear('cancel')}>
      <View />
    </ThumbDrag>,
  );
  const { handlerTag } = getByGestureTestId('thumb-drag');
  // Without its first entry the list runs one ahead, so `states[index]` is the state before: for
  // END at index 2 it is ACTIVE.
  states.slice(1).forEach((state, index) => {
    const oldState = states[index];
    // UNDETERMINED is not sent itself, but becomes the `oldState` of the next event. So the
    // interrupted drag is cancelled from UNDETERMINED, and must still end in 'cancel'.
    if (state !== UNDETERMINED)
      DeviceEventEmitter.emit('onGestureHandlerStateChange', { handlerTag, oldState, state });
  });
  expect(heard).toEqual(expected);
});
