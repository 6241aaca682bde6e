import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use } from 'react';
import type { ViewProps } from 'react-native';
import { animatedPart } from './animatedPart';
import type { StyleRecord } from './record';

/** What lies around an overlay's content; a press on it closes the overlay. It never takes the focus. */
export function backdrop(record: StyleRecord) {
  const Cover = animatedPart(record);
  return function Backdrop(props: ViewProps) {
    const { pressBeside } = use(OverlayContext);
    return (
      <Cover
        aria-hidden
        testID="overlay-backdrop"
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressBeside}
        {...props}
      />
    );
  };
}
