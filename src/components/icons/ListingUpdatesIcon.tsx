// Made by scripts/makePictures.mjs from assets/sources/drawings/ListingUpdatesIcon.svg.
import { Circle, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * Draws two outlined rows, one above the other, each with a dot at its left. The second row
 * repeats the first 10 units lower, and each dot sits at half its row's height (3.5 + 3.5 = 7).
 */
export function ListingUpdatesIcon(props: DrawingProps) {
  return (
    <Canvas width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Rect x={3} y={3.5} width={18} height={7} rx={1.5} stroke="#DC2626" strokeWidth={1.7} />
      <Rect x={3} y={13.5} width={18} height={7} rx={1.5} stroke="#DC2626" strokeWidth={1.7} />
      <Circle cx={7} cy={7} r={1.3} fill="#DC2626" />
      <Circle cx={7} cy={17} r={1.3} fill="#DC2626" />
    </Canvas>
  );
}
