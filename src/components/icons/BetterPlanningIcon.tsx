// Made by scripts/makePictures.mjs from assets/sources/drawings/BetterPlanningIcon.svg.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * A calendar with a tick, in white strokes only, so it needs a darker ground behind it. It takes
 * no props: size and colour are fixed here. The rectangle stays hollow through Canvas's fill of
 * "none".
 */
export function BetterPlanningIcon() {
  return (
    <Canvas width={42} height={41} viewBox="0 0 42 41">
      <Rect
        x={7}
        y={6.5}
        width={28}
        height={25.5}
        rx={4}
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M14.5 3.5v5.5M27.5 3.5v5.5M7 14h28M16 22.8l3.5 3.5 6.5-7"
      />
    </Canvas>
  );
}
