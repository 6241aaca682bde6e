// Made by scripts/makePictures.mjs from assets/sources/pieces/phone.svg.
import { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useDrawingId } from '../useDrawingId';

/**
 * Draws an empty phone of 84 by 164, whose frame color also paints the notch. The screen's
 * gradient runs to 200 while the screen ends at 160, so its last color is not quite reached.
 */
export function Phone({ frame = '#D8E3E8' }: { frame?: string }) {
  // Keeps this phone's gradient apart from that of another phone on the page.
  const id = useDrawingId();
  return (
    <G fill="none">
      <LinearGradient id={`${id}screen`} gradientUnits="userSpaceOnUse" x1={42} y1={4} x2={42} y2={200}>
        <Stop offset={0} stopColor="#F3F9FF" />
        <Stop offset={1} stopColor="#E6ECF2" />
      </LinearGradient>
      <Rect width={84} height={164} rx={13} fill={frame} />
      <Rect x={4} y={4} width={76} height={156} rx={9.5} fill={`url(#${id}screen)`} />
      <Path
        fill={frame}
        d="M27 3H57V4C55.5 4 55 4.8 54.7 6 54.3 8 53 9 51 9H33C31 9 29.7 8 29.3 6 29 4.8 28.5 4 27 4Z"
      />
    </G>
  );
}
