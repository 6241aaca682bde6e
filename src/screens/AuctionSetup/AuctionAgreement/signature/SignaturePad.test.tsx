import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { TurboModuleRegistry } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { SignaturePad } from './SignaturePad';
import type { SignatureCaptureHandle } from './types';

const PAD = { width: 340, height: 110 };

test('the drawing fills the whole picture on an iPhone, which never scales it', async () => {
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue({
    toDataURL: (_view: number, picture = PAD, done: (data: string) => void) =>
      done(`${PAD.width / picture.width}`),
  } as never);
  const pad = createRef<SignatureCaptureHandle>();
  await render(<SignaturePad ref={pad} />);
  await fireEvent(screen.getByTestId('auction-sign-sgnature-pad'), 'layout', {
    nativeEvent: { layout: PAD },
  });
  await act(async () => fireGestureHandler(getByGestureTestId('signature-pen'), [{ x: 9, y: 9 }, { x: 90 }]));
  expect(await pad.current!.getDataURL()).toBe('data:image/png;base64,1');
});
