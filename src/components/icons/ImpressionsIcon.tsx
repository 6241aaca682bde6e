// Made by scripts/makePictures.mjs from assets/sources/drawings/ImpressionsIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * A line chart of four points with two sparkles above, all in one filled path. Each segment is an
 * outline 2.5 wide whose round ends are centred on the points, such as 4 25.6. Segments and dots
 * overlap and run the same way round; an even-odd fill rule would punch holes there.
 */
export function ImpressionsIcon(props: DrawingProps) {
  return (
    <Canvas width={37} height={30} viewBox="0 0 37 30" {...props}>
      <Path
        fill="#1270EC"
        d="M3.13 24.71L12.33 15.71A1.25 1.25 0 0 1 14.07 17.49L4.87 26.49A1.25 1.25 0 0 1 3.13 24.71ZM13.82 15.51L22.22 20.31A1.25 1.25 0 0 1 20.98 22.49L12.58 17.69A1.25 1.25 0 0 1 13.82 15.51ZM20.68 20.56L31.68 8.56A1.25 1.25 0 0 1 33.52 10.24L22.52 22.24A1.25 1.25 0 0 1 20.68 20.56ZM0.7000000000000002 25.6a3.3 3.3 0 1 1 6.6 0a3.3 3.3 0 1 1 -6.6 0ZM9.899999999999999 16.6a3.3 3.3 0 1 1 6.6 0a3.3 3.3 0 1 1 -6.6 0ZM18.3 21.4a3.3 3.3 0 1 1 6.6 0a3.3 3.3 0 1 1 -6.6 0ZM29.3 9.4a3.3 3.3 0 1 1 6.6 0a3.3 3.3 0 1 1 -6.6 0ZM8.6 2.2q1.04 4.16 5.2 5.2q-4.16 1.04 -5.2 5.2q-1.04 -4.16 -5.2 -5.2q4.16 -1.04 5.2 -5.2ZM20.4 1.6q0.72 2.88 3.6 3.6q-2.88 0.72 -3.6 3.6q-0.72 -2.88 -3.6 -3.6q2.88 -0.72 3.6 -3.6Z"
      />
    </Canvas>
  );
}
