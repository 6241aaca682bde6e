import { useEffect, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';
import { isDrawnByBrowser, isIOS } from './device';

interface SpokenProps extends Omit<ViewProps, 'role'> {
  /** What its children show, in words. Nothing is said without it. */
  text: string | undefined;
  /** It stands there all the time, and only its changes are news. */
  isStatus?: boolean;
}

/** Until then a screen reader may still be telling of the press that has led to it, and would drop it. */
const SETTLED = 500;

/**
 * Has a screen reader say what shows or changes by itself, such as what became of a bid.
 *
 * Browsers and Android read out a live region. Android knows only a view as one, and React Native draws no view for it
 * unless told to; what fades in must lie inside. iOS has no live regions: it is told the words.
 */
export function Spoken({ text, isStatus, ...view }: SpokenProps) {
  const known = useRef(isStatus ? text : undefined);
  useEffect(() => {
    if (!isIOS || text === known.current) return;
    // Of an amount that is raised step by step only the last is said.
    const timer = setTimeout(() => {
      known.current = text;
      if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }, SETTLED);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <View
      collapsable={false}
      accessibilityLiveRegion="polite"
      // Phones would add the role's name to what they say.
      role={isDrawnByBrowser ? (isStatus ? 'status' : 'alert') : undefined}
      {...view}
    />
  );
}
