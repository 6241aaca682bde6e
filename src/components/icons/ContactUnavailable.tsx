// Made by scripts/makePictures.mjs from assets/sources/drawings/ContactUnavailable.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function ContactUnavailable(props: DrawingProps) {
  return (
    <Canvas width={96} height={96} {...props}>
      <Ellipse cx={48} cy={92} rx={48} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
