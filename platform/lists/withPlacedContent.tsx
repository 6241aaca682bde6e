import type { ElementType } from 'react';
import type { ScrollViewProps } from 'react-native';
import { isDrawnByBrowser, isIOS } from '../device';
import { isRTL } from '../mirror';

/**
 * An iPhone that mirrors a scroller lays content narrower than it at its edge, whatever the margins around it say. So the
 * content of a strip fills it in Arabic, and any other scroller is not mirrored itself: only its content is.
 */
export function withPlacedContent<Scroller extends ElementType>(Scroller: Scroller) {
  if (!isIOS || isDrawnByBrowser || !isRTL) return Scroller;
  const Plain = Scroller as ElementType;
  return (({ style, contentContainerStyle: content, ...props }: ScrollViewProps) =>
    props.horizontal ? (
      <Plain {...props} style={style} contentContainerStyle={[{ flexGrow: 1 }, content]} />
    ) : (
      <Plain
        {...props}
        style={[style, { direction: 'ltr' }]}
        contentContainerStyle={[content, { direction: 'rtl' }]}
      />
    )) as ElementType as Scroller;
}
