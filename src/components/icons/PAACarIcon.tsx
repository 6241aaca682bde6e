// Made by scripts/makePictures.mjs from assets/sources/drawings/PAACarIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function PAACarIcon(props: DrawingProps) {
  return (
    <Canvas width={210} height={70} {...props}>
      <Ellipse cx={105} cy={66} rx={105} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
