import { useEffect, useEffectEvent, useState } from 'react';
import { useCustomColorMode } from '#/core/colorMode';

/** Light until the stored mode has been read. */
export function useStoredColorMode() {
  const { get } = useCustomColorMode();
  const [colorMode, setColorMode] = useState<Awaited<ReturnType<typeof get>>>('light');

  const read = useEffectEvent(() => void get().then(setColorMode));
  useEffect(() => read(), []);

  return colorMode;
}
