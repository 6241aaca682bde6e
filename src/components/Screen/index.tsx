import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VStack, type VStackProps } from '#/components/kit';

export interface ScreenProps extends VStackProps {
  /** Keeps the content clear of the status bar, the notch and the system's own controls. */
  safeArea?: boolean;
}

/** A full page. */
export function Screen({ safeArea, ...props }: ScreenProps) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <VStack
      flex={1}
      bg="$singletons50"
      {...(safeArea ? { pt: top, pb: bottom, pl: left, pr: right } : undefined)}
      {...props}
    />
  );
}
