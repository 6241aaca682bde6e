import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { FailedLoads } from '@sellvane/platform/requests/failedLoads';
import { type ReactNode, useState } from 'react';
import { ErrorHandler } from './ErrorHandler';

/** Lets a screen fail by itself: the tab bar and the way back stay, and coming back to it is another try. */
export function ScreenErrorHandler({ children }: { children: ReactNode }) {
  const [failedLoads] = useState(() => new Set<() => void>());
  return (
    <FailedLoads value={failedLoads}>
      <ErrorHandler visit={useReturns()}>{children}</ErrorHandler>
    </FailedLoads>
  );
}
