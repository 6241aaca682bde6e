import { HeaderShownContext } from '@react-navigation/elements';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VStack, type VStackProps } from '#/components/kit';

export interface ScreenProps extends VStackProps {
  /** Keeps the content clear of the status bar, the notch and the system's own controls. */
  safeArea?: boolean;
}

/** A full page. */
export function Screen({ safeArea, bg = '$singletons50', ...props }: ScreenProps) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  // A header lies below the status bar already, which the insets do not know.
  const hasHeader = use(HeaderShownContext);
  const page = <VStack flex={1} p="$4" bg={bg} {...props} />;
  if (!safeArea) return page;
  return (
    <VStack flex={1} bg={bg} pt={hasHeader ? 0 : top} pb={bottom} px={Math.max(left, right)}>
      {page}
    </VStack>
  );
}
