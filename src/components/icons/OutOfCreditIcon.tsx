// Made by scripts/makePictures.mjs from assets/sources/drawings/OutOfCreditIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function OutOfCreditIcon(props: DrawingProps) {
  return (
    <Canvas width={137} height={55} viewBox="0 0 137 55" {...props}>
      <Ellipse cx={68.5} cy={51} rx={68.5} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
