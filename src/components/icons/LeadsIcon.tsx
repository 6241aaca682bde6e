// Made by scripts/makePictures.mjs from assets/sources/drawings/LeadsIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * Draws a person and the visible edge of a second one behind, as a single filled path. The head is
 * a ring because its inner circle (radius 3.5) runs against the outer one (5.9), which leaves a
 * hole under the default fill rule and a band 2.4 thick.
 */
export function LeadsIcon(props: DrawingProps) {
  return (
    <Canvas width={34} height={25} viewBox="0 0 34 25" {...props}>
      <Path
        fill="#1270EC"
        d="M5.699999999999999 7a5.9 5.9 0 1 1 11.8 0a5.9 5.9 0 1 1 -11.8 0ZM8.1 7a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0ZM1.2 22.8A10.4 10.4 0 0 1 22 22.8A1.2 1.2 0 0 1 19.6 22.8A8 8 0 0 0 3.6 22.8A1.2 1.2 0 0 1 1.2 22.8ZM2.4 21.6L20.8 21.6A1.2 1.2 0 0 1 20.8 24L2.4 24A1.2 1.2 0 0 1 2.4 21.6ZM23.37 1.79A5.9 5.9 0 0 1 23.37 12.21A1.2 1.2 0 0 1 22.24 10.09A3.5 3.5 0 0 0 22.24 3.91A1.2 1.2 0 0 1 23.37 1.79ZM25.81 12.91A10.4 10.4 0 0 1 33 22.8A1.2 1.2 0 0 1 30.6 22.8A8 8 0 0 0 25.07 15.19A1.2 1.2 0 0 1 25.81 12.91ZM26.4 21.6L31.8 21.6A1.2 1.2 0 0 1 31.8 24L26.4 24A1.2 1.2 0 0 1 26.4 21.6Z"
      />
    </Canvas>
  );
}
