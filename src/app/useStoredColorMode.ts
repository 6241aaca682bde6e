import { useEffect, useState } from 'react';
import { useCustomColorMode } from '#/core/colorMode';

/** Light until the stored mode has been read. */
export function useStoredColorMode() {
  const { get } = useCustomColorMode();
  const [colorMode, setColorMode] = useState<Awaited<ReturnType<typeof get>>>('light');

  useEffect(() => {
    void get().then(setColorMode);
    // Once a start.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return colorMode;
}
