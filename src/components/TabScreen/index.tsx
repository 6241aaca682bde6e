import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ScrollViewProps, VStack, type VStackProps } from '#/components/kit';
import { ScreenContextProvider } from '#/components/ScreenContextProvider';
import { useIsLargeLayout } from '#/core/windowSize';

interface TabScreenProps extends VStackProps {
  children?: ReactNode;
  /** Starts below the status bar. */
  safeArea?: boolean;
  onRefreshScreen?: () => void;
  isScrollView?: boolean;
  scrollViewProps?: ScrollViewProps;
}

/** The frame of the tab roots; on phones it is a white column, at the large layout it only keeps clear of the status bar. */
export function TabScreen({
  children,
  safeArea,
  onRefreshScreen,
  isScrollView,
  scrollViewProps,
  ...column
}: TabScreenProps) {
  const isLarge = useIsLargeLayout();
  const insets = useSafeAreaInsets();
  const look = isLarge ? {} : ({ ...column, bg: '$singletons50' } as const);
  return (
    // There in every window: without it a window that is made wider would start the screen anew.
    <VStack flex={1} pt={safeArea ? insets.top : 0} {...look}>
      <ScreenContextProvider
        onRefresh={onRefreshScreen}
        isScrollView={isScrollView}
        scrollViewProps={scrollViewProps}
      >
        {children}
      </ScreenContextProvider>
    </VStack>
  );
}
