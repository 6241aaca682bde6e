import { useEffect, useRef } from 'react';
import {
  Easing,
  type SharedValue,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export interface PriceTicker {
  opacity: SharedValue<number>;
  translateY: SharedValue<number>;
}

const to = (value: number, duration: number) => withTiming(value, { duration, easing: Easing.ease });

/**
 * Rolls the amounts of a price card up and in again whenever `price` changes. A list gives a card that scrolls into
 * view another auction: that is no new price.
 */
export function usePriceTicker(auctionId: number | undefined, price: unknown): PriceTicker {
  const opacity = useSharedValue(1);
  const translateY = useSharedValue(0);
  const shown = useRef({ auctionId, price });

  useEffect(() => {
    const before = shown.current;
    shown.current = { auctionId, price };
    if (before.auctionId !== auctionId) {
      opacity.set(1);
      translateY.set(0);
    } else if (before.price !== price) {
      opacity.set(withSequence(to(0, 300), to(1, 300)));
      translateY.set(withSequence(to(-20, 200), withDelay(100, to(50, 0)), to(0, 200)));
    }
  }, [auctionId, price, opacity, translateY]);

  return { opacity, translateY };
}
