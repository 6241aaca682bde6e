import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { BackButton } from '.';
import { type ScreenKey, useRoutes } from '#/core/routes';

/** Lets the header's back button start afresh from another screen. Without one it goes back as usual. */
export function useHeaderBack(screen?: ScreenKey) {
  const navigation = useNavigation();
  const routes = useRoutes();
  const goBack = useEffectEvent(() => {
    if (screen) routes.resetTo(screen);
  });

  useLayoutEffect(() => {
    if (!screen) return;
    navigation.setOptions({
      headerLeft: () => <BackButton testID="page-back-btn" onPress={() => goBack()} />,
    });
  }, [navigation, screen]);
}
