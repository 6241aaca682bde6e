// Made by scripts/makePictures.mjs from assets/sources/drawings/HibernatedUserIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function HibernatedUserIcon(props: DrawingProps) {
  return (
    <Canvas width={215} height={134} {...props}>
      <Ellipse cx={107.5} cy={130} rx={107.5} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
