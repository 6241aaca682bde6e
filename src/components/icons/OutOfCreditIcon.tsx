// Made by scripts/makePictures.mjs from assets/sources/drawings/OutOfCreditIcon.svg.
import { G, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Suv } from './pieces/Suv';

/**
 * Draws a grey car with a red battery shape at its upper left. The car piece is shrunk to .58 and
 * painted first, so the faint arcs and the pale band lie over it. The battery is one path: its
 * narrow slot is enclosed twice, so the even-odd rule leaves it unfilled and the background shows
 * through.
 */
export function OutOfCreditIcon(props: DrawingProps) {
  return (
    <Canvas width={137} height={55} viewBox="0 0 137 55" {...props}>
      <G transform="translate(19 1.5) scale(.58)">
        <Suv paint="#ECECEC" light="#F7F7F8" shade="#C2C4C7" rim="#FFFFFF" tail="#DB0000" />
      </G>
      <Path
        fill="none"
        stroke="#E0E0E0"
        strokeOpacity={0.2}
        strokeWidth={2}
        d="M44 43A12.6 12.6 0 0 1 69 41M106.5 38A10.2 11.2 0 0 1 127 37.5"
      />
      <Path fill="#BFBFBF" fillOpacity={0.1} d="M69 28 134 24V34L69 39Z" />
      <Path
        fill="#E00000"
        fillRule="evenodd"
        d="M0 5.5A2.5 2.5 0 0 1 2.5 3H21A2.5 2.5 0 0 1 23.5 5.5V6.8H24.5A1.5 1.5 0 0 1 26 8.3V10.7A1.5 1.5 0 0 1 24.5 12.2H23.5V13.5A2.5 2.5 0 0 1 21 16H2.5A2.5 2.5 0 0 1 0 13.5ZM3.5 5.5A.7 .7 0 0 0 2.8 6.2V12.8A.7 .7 0 0 0 3.5 13.5H5.5A.7 .7 0 0 0 6.2 12.8V6.2A.7 .7 0 0 0 5.5 5.5Z"
      />
    </Canvas>
  );
}
