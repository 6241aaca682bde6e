import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';

/**
 * For `tabBarButton`. The navigator's own button waits for long presses, which nothing here answers, and would take a tab
 * that is held for half a second for one of them: it would stay closed.
 */
export const tabButton = (props: BottomTabBarButtonProps) => (
  <PlatformPressable {...props} onLongPress={undefined} />
);
