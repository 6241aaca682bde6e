import { type ReactNode, Suspense, use } from 'react';

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
}

const never = new Promise<never>(() => {});

/**
 * Hides its children and keeps them from being drawn, with their state and their effects left as they are.
 *
 * It also stands in for `react-freeze`, with which the navigators freeze screens on phones. That one throws its
 * promise; React then tries the frozen screens again in turn, without end, and the processor never comes to rest.
 */
export function Freeze(props: FreezeProps) {
  return (
    <Suspense fallback={null}>
      <Suspender {...props} />
    </Suspense>
  );
}

function Suspender({ freeze, children }: FreezeProps) {
  return freeze ? use(never) : children;
}
