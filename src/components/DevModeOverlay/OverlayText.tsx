import type { ReactNode } from 'react';
import { Box, Text } from '#/components/kit';

export function OverlayText({ children }: { children: ReactNode }) {
  return (
    <Box pointerEvents="none">
      <Text color="$white" fontSize={10} fontFamily="$body" lineHeight={21}>
        {children}
      </Text>
    </Box>
  );
}
