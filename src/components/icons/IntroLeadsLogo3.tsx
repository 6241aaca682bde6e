// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLeadsLogo3.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function IntroLeadsLogo3(props: DrawingProps) {
  return (
    <Canvas width={128} height={128} {...props}>
      <Ellipse cx={64} cy={124} rx={64} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
