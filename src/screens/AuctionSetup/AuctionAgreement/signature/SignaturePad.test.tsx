import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { TurboModuleRegistry } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Path } from 'react-native-svg';
import { SignaturePad } from './SignaturePad';
import type { SignatureCaptureHandle } from './types';

const PAD = { width: 340, height: 110 };

const layOut = (width: number) =>
  fireEvent(screen.getByTestId('auction-sign-sgnature-pad'), 'layout', {
    nativeEvent: { layout: { ...PAD, width } },
  });
const drawTo = (x: number) =>
  act(async () => fireGestureHandler(getByGestureTestId('signature-pen'), [{ x: 9, y: 9 }, { x }]));

test('the drawing fills the whole picture on an iPhone, which never scales it', async () => {
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue({
    toDataURL: (_view: number, picture = PAD, done: (data: string) => void) =>
      done(`${PAD.width / picture.width}`),
  } as never);
  const pad = createRef<SignatureCaptureHandle>();
  await render(<SignaturePad ref={pad} />);
  await layOut(PAD.width);
  await drawTo(90);
  expect(await pad.current!.getDataURL()).toBe('data:image/png;base64,1');
});

test('a drawing shrinks with a pad that it no longer fits on, and only then', async () => {
  await render(<SignaturePad ref={createRef()} />);
  await layOut(420);
  await drawTo(400);
  const ends = [];
  for (const width of [420, 315, 420, 315]) {
    await layOut(width);
    const { d } = screen.UNSAFE_getByType(Path).props;
    ends.push(Math.round(Number(/L (\S+)/.exec(d!)![1])));
  }
  expect(ends).toEqual([400, 300, 300, 300]);
});
