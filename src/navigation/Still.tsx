import { useIsFocused } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { isDrawnByBrowser } from '#/core/device';
import { Freeze } from 'react-freeze';

/** Phones freeze hidden screens themselves. A browser would go on drawing them, and a list drawn while hidden loses its place. */
function Still({ children }: { children: ReactNode }) {
  return <Freeze freeze={!useIsFocused()}>{children}</Freeze>;
}

export const stillWhileHidden = isDrawnByBrowser
  ? ({ children }: { children: ReactElement }) => <Still>{children}</Still>
  : undefined;
