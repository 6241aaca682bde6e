// Made by scripts/makePictures.mjs from assets/sources/drawings/ViewPostIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function ViewPostIcon(props: DrawingProps) {
  return (
    <Canvas width={31} height={28} {...props}>
      <Ellipse cx={15.5} cy={24} rx={15.5} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
