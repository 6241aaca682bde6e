// Made by scripts/makePictures.mjs from assets/sources/drawings/PAACarIcon.svg.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Suv } from './pieces/Suv';

/**
 * Draws a car on a pale oval, with a tag on a round badge at the upper right. Canvas gets a size
 * but no viewBox here, and the shapes are laid out to that size: the oval ends at 61 + 9 = 70. The
 * tag's hole comes from the even-odd rule.
 */
export function PAACarIcon(props: DrawingProps) {
  return (
    <Canvas width={210} height={70} {...props}>
      <Ellipse cx={105} cy={61} rx={105} ry={9} fill="#F7FBFF" />
      <G transform="translate(33 6) scale(.67)">
        <Suv paint="#ECECEC" light="#F7F7F8" shade="#C2C4C7" rim="#FFFFFF" />
      </G>
      <Circle cx={166} cy={15} r={15} fill="#FFE1DE" />
      <Path
        fill="#D93231"
        fillRule="evenodd"
        d="M165.5 6H172.5A2.5 2.5 0 0 1 175 8.5V15.5C175 16.2 174.7 16.8 174.3 17.3L167.3 24.3A2.5 2.5 0 0 1 163.7 24.3L156.7 17.3A2.5 2.5 0 0 1 156.7 13.7L163.7 6.7C164.2 6.3 164.8 6 165.5 6ZM170.8 8.6A1.7 1.7 0 1 0 170.8 12 1.7 1.7 0 0 0 170.8 8.6Z"
      />
    </Canvas>
  );
}
