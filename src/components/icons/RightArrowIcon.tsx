// Made by scripts/makePictures.mjs from assets/sources/drawings/RightArrowIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Draws a tiny chevron pointing right as a filled outline, fixed at 5 by 7 because it takes no
 * props.
 */
export function RightArrowIcon() {
  return (
    <Canvas width={5} height={7} viewBox="0 0 5 7">
      <Path
        fill="#E52B2B"
        d="M.65.3a.72.72 0 0 1 1 0l2.7 2.7a.72.72 0 0 1 0 1l-2.7 2.7a.72.72 0 0 1-1-1L2.85 3.5.65 1.3a.72.72 0 0 1 0-1Z"
      />
    </Canvas>
  );
}
