// Made by scripts/makePictures.mjs from assets/sources/drawings/LeadInsightIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * Draws a zigzag line that climbs to the right, with a magnifying glass below it. The handle
 * starts about 4.1 units from the lens centre, inside the ring's stroke (2.8 to 4.6), so no gap
 * shows.
 */
export function LeadInsightIcon(props: DrawingProps) {
  return (
    <Canvas width={22} height={22} viewBox="0 0 22 22" {...props}>
      <Path
        stroke="#F08080"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M1.5 14L6 6.5l3.5 3L13 3l3 3.5L20 2"
      />
      <Circle cx={14.5} cy={14.5} r={3.7} stroke="#DC2626" strokeWidth={1.8} />
      <Path stroke="#DC2626" strokeWidth={2} strokeLinecap="round" d="M17.4 17.4L20.5 20.5" />
    </Canvas>
  );
}
