import type { ReactNode } from 'react';
import { Modal as Window } from 'react-native';

/** Lies above everything while a finger rests on what the hint explains. */
export function HintLayer({ children }: { children: ReactNode }) {
  return (
    <Window visible transparent statusBarTranslucent navigationBarTranslucent>
      {children}
    </Window>
  );
}
