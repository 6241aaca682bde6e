import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Icon } from '#/components/Icon';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { isWeb } from '@sellvane/platform/device';
import { shortTitle } from '#/core/format';
import { useFormatMessage } from '#/core/texts';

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
    if (isShown) navigation?.setOptions({ headerRight: () => <MoreButton onPress={() => open()} /> });
  }, [navigation, isShown]);

  useEffect(() => {
    if (!isShown) return;
    const headerTitle = shortTitle(title);
    const timer = setTimeout(() => navigation?.setOptions({ headerTitle }), TITLE_DELAY);
    return () => clearTimeout(timer);
  }, [navigation, isShown, title]);
}

function MoreButton({ onPress }: { onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <PressableWithEffect
      testID="more-btn-dpv"
      accessibilityLabel={formatMessage('options')}
      hitSlop={12}
      borderRadius="$sm"
      onPress={onPress}
    >
      <Icon name="more-horiz" size="lg" />
    </PressableWithEffect>
  );
}
