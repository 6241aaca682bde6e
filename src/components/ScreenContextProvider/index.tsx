import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps, VStack } from '#/components/kit';
import { useCloseToast } from '#/core/state/toastState';

const REFRESH_DURATION = 1000;

interface ScreenState {
  /** Turns true when the user pulls to refresh; a widget that sees it loads again. */
  refreshing?: boolean;
  setRefreshing?: (refreshing: boolean) => void;
}

export const ScreenStateContext = createContext<ScreenState>({});

/** The state of the screen's frame around a widget. */
export const useScreen = () => use(ScreenStateContext);

/** Tells a widget each time that the user pulls its screen to refresh. */
export function useOnScreenRefresh(onRefresh: () => void) {
  const { refreshing } = useScreen();
  const tell = useEffectEvent(onRefresh);
  useEffect(() => {
    if (refreshing) tell();
  }, [refreshing]);
}

interface ScreenContextProviderProps {
  children?: ReactNode;
  onRefresh?: () => void;
  isScrollView?: boolean;
  scrollViewProps?: ScrollViewProps;
}

export function ScreenContextProvider({
  children,
  onRefresh,
  isScrollView = false,
  scrollViewProps,
}: ScreenContextProviderProps) {
  const [refreshing, setRefreshing] = useState(false);
  const closeToast = useCloseToast();

  const refresh = () => {
    closeToast();
    setRefreshing(true);
    onRefresh?.();
    // The pull ends by itself, whether or not the widgets have finished; they show their own loading.
    setTimeout(() => setRefreshing(false), REFRESH_DURATION);
  };

  return (
    <ScreenStateContext value={{ refreshing, setRefreshing }}>
      {isScrollView ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
          {...scrollViewProps}
        >
          {children}
        </ScrollView>
      ) : (
        <VStack gap="$3" flex={1}>
          {children}
        </VStack>
      )}
    </ScreenStateContext>
  );
}
