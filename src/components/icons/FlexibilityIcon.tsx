// Made by scripts/makePictures.mjs from assets/sources/drawings/FlexibilityIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Two crossing arrows. The rising line stops at 16.7 22 and goes on at 23.3 14, and this gap lets
 * the other seem to pass over it.
 */
export function FlexibilityIcon() {
  return (
    <Canvas width={42} height={41} viewBox="0 0 42 41">
      <Path
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M6 10h4c9 0 11 16 20 16h6M6 26h4c3 0 5-1.7 6.7-4M36 10h-6c-3 0-5 1.7-6.7 4M31.5 5.5 36 10l-4.5 4.5M31.5 21.5 36 26l-4.5 4.5"
      />
    </Canvas>
  );
}
