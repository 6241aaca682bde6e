import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { HeaderButton } from '#/components/HeaderButton';
import { isWeb } from '@sellvane/platform/device';
import { shortTitle } from '#/core/format';

/** The title follows once the page has slid in. */
const TITLE_DELAY = 1000;

interface DetailHeader {
  isReady: boolean;
  title?: string;
  openMenu: () => void;
}

/** On phones the header names the listing and leads to its menu. */
export function useDetailHeader({ isReady, title = '', openMenu }: DetailHeader) {
  const navigation = use(NavigationContext);
  const isShown = isReady && !isWeb;

  // Setting options draws the screen again: an effect that followed each new `openMenu` would never end.
  const open = useEffectEvent(openMenu);
  useLayoutEffect(() => {
    const headerRight = () => <HeaderButton icon="more-horiz" label="options" onPress={() => open()} />;
    if (isShown) navigation?.setOptions({ headerRight });
  }, [navigation, isShown]);

  useEffect(() => {
    if (!isShown) return;
    const headerTitle = shortTitle(title);
    const timer = setTimeout(() => navigation?.setOptions({ headerTitle }), TITLE_DELAY);
    return () => clearTimeout(timer);
  }, [navigation, isShown, title]);
}
