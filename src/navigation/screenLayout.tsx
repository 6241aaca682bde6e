import { freezeWhileHidden } from '@sellvane/platform/navigation/FreezeWhileHidden';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenErrorHandler } from '#/components/ErrorHandler';
import { colorToken } from '#/components/kit';

/** What stands around every screen. */
export function screenLayout({ children }: { children: ReactElement }) {
  const page = <ScreenErrorHandler>{children}</ScreenErrorHandler>;
  return freezeWhileHidden?.({ children: page }) ?? page;
}

/**
 * Turned sideways, a phone has its notch at one side and its navigation bar at the other. A page keeps the wider of the
 * two free on both sides, which also holds in a mirrored layout. What lies inside is told that its sides are clear.
 */
export function ClearOfSides({ children }: { children: ReactNode }) {
  const { left, right, top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={{ flex: 1, paddingHorizontal: Math.max(left, right), backgroundColor: colorToken('$white') }}
    >
      <SafeAreaInsetsContext value={{ left: 0, right: 0, top, bottom }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
