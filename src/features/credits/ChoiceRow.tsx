import { isWeb } from '@sellvane/platform/device';
import type { ReactNode } from 'react';
import { HStack, ScrollView } from '#/components/kit';

/** A form's choices side by side. A finger draws the row along; for a mouse, which cannot, it wraps. */
export function ChoiceRow({ children }: { children: ReactNode }) {
  const row = (
    <HStack flexWrap={isWeb ? 'wrap' : 'nowrap'} gap="$2" py={6} my={isWeb ? -2 : 0}>
      {children}
    </HStack>
  );
  if (isWeb) return row;
  return (
    // What sticks out of it cannot be pressed: the chips have the room of 44.
    <ScrollView horizontal my={-2} showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {row}
    </ScrollView>
  );
}
