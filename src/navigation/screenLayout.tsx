import { freezeWhileHidden } from '@sellvane/platform/navigation/FreezeWhileHidden';
import type { ReactElement } from 'react';
import { ScreenErrorHandler } from '#/components/ErrorHandler';

/** What stands around every screen. */
export function screenLayout({ children }: { children: ReactElement }) {
  const page = <ScreenErrorHandler>{children}</ScreenErrorHandler>;
  return freezeWhileHidden?.({ children: page }) ?? page;
}
