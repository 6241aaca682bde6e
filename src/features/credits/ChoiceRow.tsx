import { isWeb } from '@sellvane/platform/device';
import type { ReactNode } from 'react';
import { HStack, ScrollView } from '#/components/kit';

/** A form's choices side by side. A finger draws the row along; for a mouse, which cannot, it wraps. */
export function ChoiceRow({ children }: { children: ReactNode }) {
  const row = (
    <HStack flexWrap={isWeb ? 'wrap' : 'nowrap'} gap="$2" py="$1">
      {children}
    </HStack>
  );
  if (isWeb) return row;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {row}
    </ScrollView>
  );
}
