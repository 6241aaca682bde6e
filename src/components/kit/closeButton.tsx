/*
 * Builds a button from a style record; pressing it calls the `close` that the nearest
 * OverlayContext provides.
 */
import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use } from 'react';
import type { StyleRecord } from './record';
import { styledPressable, type StyledPressableProps } from './styledPressable';

/** A button that closes the overlay around it. */
export function closeButton(record: StyleRecord) {
  // Made once per record, outside the component, so that its identity holds across renders.
  const Button = styledPressable([record], { isWhole: true }, { role: 'button' });
  return function CloseButton(props: StyledPressableProps) {
    const { close } = use(OverlayContext);
    // The spread comes last: an instance's own `onPress` replaces `close`.
    return <Button onPress={close} hitSlop={8} {...props} />;
  };
}
