import { type ScreenKey, useHeader, useRoutes } from '#/core/routes';
import { BackButton } from '.';

/** Lets the header's back button start afresh from another screen. Without one it goes back as usual. */
export function useHeaderBack(screen?: ScreenKey) {
  const { resetTo } = useRoutes();
  useHeader({
    left: screen && <BackButton testID="page-back-btn" onPress={() => resetTo(screen)} />,
  });
}
