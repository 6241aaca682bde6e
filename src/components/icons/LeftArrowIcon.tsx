// Made by scripts/makePictures.mjs from assets/sources/drawings/LeftArrowIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Draws a small chevron pointing left as a filled outline, with no props to resize, recolor or
 * turn it.
 */
export function LeftArrowIcon() {
  return (
    <Canvas width={7} height={10} viewBox="0 0 7 10">
      <Path
        fill="#E52B2B"
        d="M6.1.4a1 1 0 0 0-1.4 0L.8 4.3a1 1 0 0 0 0 1.4l3.9 3.9a1 1 0 0 0 1.4-1.4L2.9 5l3.2-3.2a1 1 0 0 0 0-1.4Z"
      />
    </Canvas>
  );
}
