// Made by scripts/makePictures.mjs from assets/sources/drawings/HibernatedUserIcon.svg.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Suv } from './pieces/Suv';

/**
 * A phone with a profile form, and a car in front of its lower fields. With no viewBox, a caller
 * who wants another size has to give one, such as "0 0 215 134", or the drawing is cut instead of
 * scaled.
 */
export function HibernatedUserIcon(props: DrawingProps) {
  // The phone's frame is one path with the inner outline, notch included, cut out of the outer; 64
  // to 68.5 makes it 4.5 thick, and the ground shows through. The three fields stand 16 apart. The
  // car comes last so that it covers them.
  return (
    <Canvas width={215} height={134} {...props}>
      <Ellipse cx={107.5} cy={125} rx={107.5} ry={9} fill="#C2C4C7" fillOpacity={0.1} />
      <Path
        fill="#FAD5D5"
        fillRule="evenodd"
        d="M64 13A13 13 0 0 1 77 0H123A13 13 0 0 1 136 13V114A13 13 0 0 1 123 127H77A13 13 0 0 1 64 114ZM77 4.5A8.5 8.5 0 0 0 68.5 13V114A8.5 8.5 0 0 0 77 122.5H123A8.5 8.5 0 0 0 131.5 114V13A8.5 8.5 0 0 0 123 4.5H115C113.5 4.5 112.8 5.2 112.5 6.5 112 8.7 110.8 9.5 108.5 9.5H91.5C89.2 9.5 88 8.7 87.5 6.5 87.2 5.2 86.5 4.5 85 4.5Z"
      />
      <Circle cx={100} cy={30} r={13} fill="#F08080" />
      <Circle cx={100} cy={26.5} r={4.5} fill="#FFFFFF" />
      <Path
        fill="#FFFFFF"
        d="M91.5 38C92 34 95.5 32.8 100 32.8S108 34 108.5 38C106.3 40.2 103.3 41.5 100 41.5S93.7 40.2 91.5 38Z"
      />
      <Rect x={86} y={48} width={28} height={3.5} rx={1.75} fill="#F08080" />
      <Rect x={90} y={54.5} width={20} height={3} rx={1.5} fill="#FAD5D5" />
      <Rect x={93} y={60.5} width={14} height={3} rx={1.5} fill="#FAD5D5" />
      <Rect x={75} y={71} width={50} height={11} rx={3.5} fill="#F7F7F8" stroke="#FAD5D5" />
      <Rect x={75} y={87} width={50} height={11} rx={3.5} fill="#F7F7F8" stroke="#FAD5D5" />
      <Rect x={75} y={103} width={50} height={11} rx={3.5} fill="#F7F7F8" stroke="#FAD5D5" />
      <G transform="translate(93 76) scale(.58)">
        <Suv paint="#ABCFDE" light="#B6D8E7" shade="#86B3C6" rim="#FFFFFF" />
      </G>
    </Canvas>
  );
}
