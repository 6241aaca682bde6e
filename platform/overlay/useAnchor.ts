import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { isRTL } from '../mirror';
import { type Box, placeCard, type Size, type Wish } from './placeCard';

/** Keeps a card beside what opened it. `anchor` goes to the opener, `onLayout` to the card. */
export function useAnchor(wish?: Wish) {
  const anchor = useRef<View>(null);
  const window = useWindowDimensions();
  const [box, setBox] = useState<Box>({ start: 0, top: 0, width: 0, height: 0 });
  const [card, setCard] = useState<Size>({ width: 0, height: 0 });

  const measure = (then: () => void) =>
    anchor.current?.measureInWindow((x, top, width, height) => {
      setBox({ start: isRTL ? window.width - x - width : x, top, width, height });
      then();
    });

  const follow = useEffectEvent(() => {
    if (card.width) measure(() => {});
  });
  // The window may change while the card is open.
  useEffect(() => follow(), [window.width, window.height]);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setCard({ width: layout.width, height: layout.height });

  return {
    anchor,
    measure,
    onLayout,
    box,
    card,
    ...placeCard(box, card, window, wish),
  };
}
