import type { ReactNode } from 'react';
import { Modal, type ViewProps } from 'react-native';

export interface WindowProps extends Pick<ViewProps, 'aria-label' | 'aria-labelledby'> {
  /** Escape or the phone's back button; only the topmost window hears of it. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** Lies above everything that is on the screen when it opens. */
export function Window(props: WindowProps) {
  return <Modal visible transparent statusBarTranslucent navigationBarTranslucent {...props} />;
}
