// Made by scripts/makePictures.mjs from assets/sources/drawings/SpinPhotographyCameraIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Draws a camera with a lens ring, at a fixed size. The body stays 1.5 units from the edges
 * because half of its 2.4 stroke falls outside the path, which leaves 0.3 to spare.
 */
export function SpinPhotographyCameraIcon() {
  return (
    <Canvas width={30} height={27} viewBox="0 0 30 27">
      <Path
        fill="#F5AAAA"
        stroke="#E52B2B"
        strokeWidth={2.4}
        strokeLinejoin="round"
        d="M4.5 5.5h3.7l2.6-4h8.4l2.6 4h3.7a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3h-21a3 3 0 0 1-3-3v-14a3 3 0 0 1 3-3Z"
      />
      <Circle cx={15} cy={15} r={5.3} stroke="#E52B2B" strokeWidth={2.4} />
    </Canvas>
  );
}
