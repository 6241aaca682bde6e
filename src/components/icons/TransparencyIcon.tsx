// Made by scripts/makePictures.mjs from assets/sources/drawings/TransparencyIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Draws an eye as a white outline with a ring for the iris, so it needs a darker background to be
 * seen. The ring's centre at 18 is midway between the lids at 7.5 and 28.5.
 */
export function TransparencyIcon() {
  return (
    <Canvas width={40} height={39} viewBox="0 0 40 39">
      <Path
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M3.5 18C7.5 11 13 7.5 20 7.5S32.5 11 36.5 18C32.5 25 27 28.5 20 28.5S7.5 25 3.5 18Z"
      />
      <Circle
        cx={20}
        cy={18}
        r={5}
        stroke="#fff"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Canvas>
  );
}
